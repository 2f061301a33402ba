namespace Walks;

internal abstract partial class Walk
{
    /// <summary>The view holds the model's living objects, at their cells and with their life, and hides what the own side can't see.</summary>
    protected void ExpectViewAgrees()
    {
        var battle = ClientBattleContext.Battle;
        var hold = new System.Threading.ManualResetEvent(false);
        var lastTick = int.MaxValue;
        ClientBattleContext.LogicExecutor.Post(() =>
        {
            ClientBattleContext.LogicExecutor.AddWaitHandle(hold);
            lastTick = battle.GlobalTick + 1;
        });
        WaitUntil("the model's tick is shown whole", () => Tick >= lastTick && ClientBattleContext.LogicCommandContext.Graphics.Commands.Count == 0, 5);
        Pass(0.2f);
        var units = battle.Dynamics.Values.OfType<Unit>().Where(unit => unit.Life > 0 && unit.Carrier == null).ToList();
        var strays = ClientBattleContext.Units.Values.Where(view => !view.IsDead && battle.Dynamics.GetValueOrDefault(view.Id) is not Unit { Life: > 0 });
        Expect(!strays.Any(), $"at tick {Tick} no unit lives only in the view, but so do {string.Join(", ", strays)}");
        units.ForEach(ExpectViewAgrees);
        foreach (var building in battle.Dynamics.Values.OfType<Building>().Where(building => building.Life > 0 && !building.Destroyed))
            ExpectViewAgrees(building);
        hold.Set();
    }

    private static void ExpectViewAgrees(Unit unit)
    {
        var view = ClientBattleContext.Units.GetValue(unit.Id);
        var what = $"at tick {Tick} {view.Name}";
        var isSeen = BattleEntityUtils.IsAllyEntity(view) || unit.Visible[ClientBattleContext.OwnSide.BattleSide.Alliance];
        Expect(isSeen || !view.IsVisibleForUser || ClientBattleContext.GlobalVisible, what + " is hidden from the own side");
        if (!isSeen)
            return;
        // Healing is reported some ticks later.
        if (!unit.LifeChanged)
            ExpectEqual(unit.Life, view.Health, what + "'s life");
        // The model gives a unit its next cell when it sets out for it, and the view may still be ending the step before.
        Expect(Math.Abs(view.Cell.x - unit.X) <= 2 && Math.Abs(view.Cell.y - unit.Y) <= 2, $"{what} is at {unit.X},{unit.Y}, but it is shown at {view.Cell}");
    }

    private static void ExpectViewAgrees(Building building)
    {
        var view = ClientBattleContext.Buildings.GetValue(building.Id);
        var what = $"at tick {Tick} {view.Name}";
        var isSeen = BattleEntityUtils.IsAllyEntity(view) || building.Visible[ClientBattleContext.OwnSide.BattleSide.Alliance] >= Building.VISIBLE_TRUE;
        ExpectEqual(new(building.X, building.Y), view.Cell, what + "'s cell");
        if (isSeen && !building.LifeChanged)
            ExpectEqual(building.Life, view.Health, what + "'s life");
        if (!isSeen)
            Expect(view.VisibleState != ClientBuildingVisibleState.Visible || ClientBattleContext.GlobalVisible, what + " is hidden from the own side");
    }
}
