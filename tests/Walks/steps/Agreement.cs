using System.Threading;

namespace Walks;

// Compares the view with the model, while the logic is held between two ticks.
internal abstract partial class Walk
{
    /// <summary>The model tells of healing only once in so many ticks.</summary>
    private const int TicksOfHealingReport = 16;

    /// <summary>The logic is taken over so many ticks before it is compared.</summary>
    private const int TicksOfApproach = TicksOfHealingReport + 4;

    /// <summary>The view glides evenly where the model rounds each tick, so the two may stand just on either side of a border.</summary>
    private const float Rounding = 0.1f;

    protected static Battle BattleModel => ClientBattleContext.Battle;

    private static int OwnAlliance => ClientBattleContext.OwnSide.BattleSide.Alliance;

    protected void ExpectViewAgrees() => ExpectViewAgrees(BattleModel.GlobalTick + TicksOfApproach);

    /// <summary>
    /// At that tick the view holds the model's living objects and no others, at their cells and with their life, and hides
    /// what the own side can't see. Nothing is compared when the battle ends before.
    /// </summary>
    protected void ExpectViewAgrees(int tick)
    {
        HurryUntil($"tick {tick} is near", () => Tick >= tick - TicksOfApproach || ClientBattleContext.IsBattleFinished, UsualPatience);
        HashSet<(int Id, int Life)> recentLives = [];
        ManualResetEvent? hold = null;
        while (!ClientBattleContext.IsBattleFinished && (hold == null || BattleModel.GlobalTick < tick))
        {
            hold = RunOneTick(hold);
            recentLives.UnionWith(BattleModel.Dynamics.Values.Select(thing =>
                (thing.Id, thing switch { Unit unit => unit.Life, IBuilding building => building.Life, _ => 0 })));
        }
        if (!ClientBattleContext.IsBattleFinished)
        {
            Pass(0.2f);
            ExpectEqual(tick, Tick, "the tick that is compared");
            CompareUnits(recentLives);
            CompareBuildings(recentLives);
            CompareMines();
        }
        hold?.Set();
    }

    private ManualResetEvent RunOneTick(ManualResetEvent? lastHold)
    {
        var (hold, heldTick) = (new ManualResetEvent(false), int.MaxValue);
        ClientBattleContext.LogicExecutor.Post(() =>
        {
            ClientBattleContext.LogicExecutor.AddWaitHandle(hold);
            heldTick = BattleModel.GlobalTick + 1;
        });
        lastHold?.Set();
        HurryUntil("the model's tick is shown", () => Tick >= heldTick, 5);
        return hold;
    }

    private static void CompareUnits(HashSet<(int Id, int Life)> recentLives)
    {
        var units = BattleModel.Dynamics.Values.OfType<Unit>().Where(unit => unit.Life > 0 && unit.Carrier == null).ToList();
        ExpectSame(units, ClientBattleContext.Units.Values.Where(view => !view.IsDead), "units");
        foreach (var unit in units)
        {
            var view = ClientBattleContext.Units.GetValue(unit.Id);
            // X and Y of a moving unit name the cell at which its step will end, up to two cells on.
            var (place, shown) = (BattleMap3DUtils.LogicPointToWorldPoint(unit.XLogic, unit.YLogic), view.Transform.Position with { Y = 0 });
            var cell = BattleMap3DUtils.CellUnderPoint(shown);
            Expect(cell == BattleMap3DUtils.CellUnderPoint(place) || (place - shown).Length() < Rounding,
                Describe(view, "place") + $" is in the cell of {place}, but it is {shown}");
            // Who jumps is entered at once at the model's cell, and may land on its very edge.
            Expect(view.Cell == cell || view.Cell == new Point2i(unit.X, unit.Y), Describe(view, "entry on the map") + $" is {cell}, but it is {view.Cell}");
            ExpectLife(view, unit.Life, unit.LifeChanged, recentLives);
            if (!BattleEntityUtils.IsAllyEntity(view) && !unit.Visible[OwnAlliance])
                ExpectHidden(view, view.IsVisibleForUser || Array.Exists(view.Renderers, IsDrawn));
        }
    }

    private static void CompareBuildings(HashSet<(int Id, int Life)> recentLives)
    {
        var buildings = BattleModel.Dynamics.Values.OfType<IBuilding>().Where(building => building.Life > 0 && !building.Destroyed).ToList();
        ExpectSame(buildings.Cast<IEntity>(), ClientBattleContext.Buildings.Values.Where(view => !view.IsDead), "buildings");
        foreach (var building in buildings)
        {
            var view = ClientBattleContext.Buildings.GetValue(((IEntity)building).Id);
            ExpectEqual(new(building.X, building.Y), view.Cell, Describe(view, "cell"));
            // Of a building under the fog the player only remembers the life.
            if (building.Visible[OwnAlliance] == Building.VISIBLE_TRUE)
                ExpectLife(view, building.Life, building is Wall { LifeChanged: true } or Building { LifeChanged: true }, recentLives);
            else
                ExpectHidden(view, view.VisibleState == ClientBuildingVisibleState.Visible);
        }
    }

    private static void CompareMines()
    {
        var mines = BattleModel.Alliances.SelectMany(alliance => alliance.Mines).ToList();
        ExpectSame(mines, ClientBattleContext.Mines.Values, "mines");
        foreach (var mine in mines)
        {
            var view = ClientBattleContext.Mines.GetValue(mine.Id);
            ExpectEqual(new(mine.X, mine.Y), view.Cell, Describe(view, "cell"));
            if (!BattleEntityUtils.IsAllyEntity(view) && !mine.Visible)
                ExpectHidden(view, view.IsVisibleForUser);
        }
    }

    private static void ExpectSame(IEnumerable<IEntity> models, IEnumerable<IEntity> views, string kind)
    {
        var strays = models.Select(model => model.Id).ToHashSet();
        strays.SymmetricExceptWith(views.Select(view => view.Id));
        Expect(strays.Count == 0, $"at tick {Tick} the same {kind} live in model and view, but not so {string.Join(", ", strays)}");
    }

    private static void ExpectLife(IEntityLivingWeaponOwner view, int life, bool isHealing, HashSet<(int Id, int Life)> recentLives)
    {
        if (!isHealing || !recentLives.Contains((view.Id, view.Health)))
            ExpectEqual(life, view.Health, Describe(view, "life"));
    }

    private static void ExpectHidden(ClientEntity view, bool isShown) =>
        Expect(!isShown || ClientBattleContext.GlobalVisible, Describe(view, "model") + " is hidden from the own side");

    private static bool IsDrawn(Renderer renderer) => renderer.IsActiveAndEnabled;

    private static string Describe(IEntity view, string what) => $"at tick {Tick} the {what} of {((SceneComponent)view).Name}";
}
