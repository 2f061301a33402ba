/*
 * Plays one battle in which a setting is switched in the menu and its effect is then looked for on
 * the field. ExpectChange carries most of it: it runs a deed, flips the setting through Switch and
 * runs the deed again, expecting the opposite answer. The steps share one battle and one
 * selection, so their order counts. DescribesATank leaves the light tank selected for MovesAtOnce
 * and GiveStandingOrders, and ScoutTheDepot has to bring the depot into sight before BombsTheDepot
 * can click it.
 */
using com.stonecrow.vyr.scenes.battle.ember;

namespace Walks;

/// <summary>The settings that steer a battle: each is switched in the battle's menu, and the same deed ends differently before and after.</summary>
internal sealed class ControlsWalk : Walk
{
    /// <summary>
    /// The numbers become part of the control names that Switch clicks: ControlsTab gives "item_1".
    /// </summary>
    private const int GameTab = 0, ControlsTab = 1, SoundTab = 3;

    // In the order of the boxes: a plane, one that holds fire, one that holds its position, and so on.
    private static readonly string[] armyKinds = ["bomber", "light_tank", "heavy_tank", "gunboat", "scout", "helicopter"];
    /// <summary>
    /// The index is the box's bit, as in armyKinds, so a kind moved within the list would be
    /// checked against another box.
    /// </summary>
    private static readonly string[] doubleClickKinds = ["bomber", "light_tank", "heavy_tank", "scout"];

    protected override void Play()
    {
        StartRange("controls", Fraction.CONFEDERATION_ID);
        BringIntoView(CenterOf(13, 42), exactly: true);
        Picture("before");
        ExpectChange(GameTab, "shadowToggle/no", true, () => SceneObject.FindAll<Light>().Any(light => light.Shadows != LightShadows.None));
        ExpectChange(GameTab, "cloudToggle/no", true, () => SceneObject.FindAll<CloudAlphaChanger>().Any());
        ExpectChange(GameTab, "graphicQualityToggle/low", false, () => RenderSettings.Quality == 0);
        ExpectChange(GameTab, "buildingInfoToggle/no", true, () => Shows("Headquarters"));
        Picture("after");
        ExpectChange(SoundTab, "musicToggle/no", true, HearsTheBattle);
        Switch(SoundTab, "musicToggle/yes");
        // ExpectChange has left the music off, so this shows that switching it on brings back the
        // battle's own track and not some other one.
        Expect(HearsTheBattle(), "it is the battle's music that comes back");
        ExpectChange(GameTab, "cameraSettingToggle/no", true, TurnsTheCamera);
        ExpectChange(GameTab, "autoPlaceBuildToggle/no", true, LeavesATakenSite);
        ExpectChange(GameTab, "ownUnitSettingToggle/no", true, DescribesATank);
        ExpectChange(ControlsTab, "doubleClickMoveToggle/assault", true, () => MovesAtOnce(Click));
        // The setting now stands on assault, so a single click no longer forces the move and a
        // double click has to.
        Expect(MovesAtOnce(DoubleClick), "a double click gives the other order");
        GiveStandingOrders();
        TryBoxes("selectAllUnitToggle", armyKinds, ClientMainContext.SelectAllUnit, () => Click("buttonSelectionAll"));
        TryBoxes("doubleClickSelectUnitToggle", doubleClickKinds, ClientMainContext.DoubleClickSelectUnit, () => DoubleClick(PointAtCell(13, 27)));
        ScoutTheDepot();
        ExpectChange(ControlsTab, "bomberAutoBombCheckbox/toggle", false, BombsTheDepot);
        ExpectChange(ControlsTab, "cannonAutoErectCheckbox/toggle", false, DigsIn);
        Click("buttonObjectives");
        Click("item_" + ControlsTab);
        Picture("menu");
    }

    private static ClientUnit One(string model) => OwnUnits(model)[0];

    /// <summary>
    /// Looks the unit up afresh at each call, so a condition that is polled sees its present state.
    /// </summary>
    private static Unit Model(string model) => ModelOf(One(model).Id)!;

    /// <summary>
    /// Single throws unless exactly one building of that side fits, so a second depot on the range
    /// would break the walk.
    /// </summary>
    private static ClientBuilding Depot => ClientBattleContext.Sides[2].Buildings.Single(building => building.Prototype.ModelName.EndsWith("supply_depot"));

    /// <summary>
    /// The deed runs twice and must leave the field fit for its second run. With before = true it
    /// has to return true, then false once the control is clicked.
    /// </summary>
    private void ExpectChange(int tab, string control, bool before, Func<bool> deed)
    {
        ExpectEqual(before, deed(), $"the outcome before {control}");
        Switch(tab, control);
        ExpectEqual(!before, deed(), $"the outcome after {control}");
    }

    /// <summary>
    /// Closes the menu again, so that the deed that follows can click on the field.
    /// </summary>
    private void Switch(int tab, string control)
    {
        Click("buttonObjectives");
        Click("item_" + tab);
        Click(control);
        Click("objectivesPanel/buttonClose");
        Pass(0.2f);
    }

    private void Deselect()
    {
        if (!Selection.IsEmpty)
            Click("panelDeselection");
    }

    private static bool HearsTheBattle() => Audio.Playing.Any(sound => sound.Id == nameof(AudioFile.BattleMusic.ItemMusicBattleBuilding));

    /// <summary>
    /// Drags 100 pixels to the right and then the same way back, so later steps don't start from a
    /// turned view. The answer is taken between the two drags.
    /// </summary>
    private bool TurnsTheCamera()
    {
        var (turn, from, to) = (FieldCamera.RotationY, new Vector2(600, 300), new Vector2(700, 300));
        Drag(from, to, RightButton);
        var hasTurned = FieldCamera.RotationY != turn;
        Drag(to, from, RightButton);
        return hasTurned;
    }

    /// <summary>
    /// Points a barracks at the power station's own cell. True means that the site was moved off
    /// that cell; the cancel leaves nothing built, so the second run meets the same field.
    /// </summary>
    private bool LeavesATakenSite()
    {
        var (placement, taken) = (ClientBattleContext.GestureHandlers.BuildingSet, OwnBuildings("power_station")[0].Cell);
        ChooseBuilding("Barracks");
        ClickCell(taken.x, taken.y);
        var rect = placement.LocatedRect;
        Click("panelBuildingSet/buttonCancel");
        return !rect.Contains(new Vector2(taken.x, taken.y));
    }

    private bool DescribesATank()
    {
        Deselect();
        // A panel still open from an earlier selection would pass for the answer, so it has to be
        // gone first.
        WaitUntil("nothing is described", () => !BattleControls.GUI2D.ModeDescriptor.IsActiveAndEnabled);
        Select(One("light_tank"));
        return BattleControls.GUI2D.ModeDescriptor.IsActiveAndEnabled;
    }

    private bool MovesAtOnce(Action<Vector2> click)
    {
        // The target changes sides: a tank at Y 29 is sent to 35, and one at 35 back to 29, so
        // both runs have a way to go.
        click(PointAtCell(9, Model("light_tank").Y < 32 ? 35 : 29));
        Pass(1.2f);
        var isForced = Model("light_tank").Forced == (sbyte)UnitMoveStyle.Forced;
        // The order's style is read while the tank is under way; waiting for its arrival lets the
        // next run start from a standstill.
        HurryUntil("the tank has arrived", () => !Model("light_tank").Moving, 20);
        return isForced;
    }

    private void GiveStandingOrders()
    {
        // Nothing is selected first: the order goes to the light tank that DescribesATank
        // selected.
        Click("26_dont_shoot");
        Select(One("heavy_tank"));
        Click("02_hold_position");
        Select(One("scout"));
        Click("03_patrol");
        ClickCell(15, 28);
        ClickCell(15, 31);
        WaitUntil("the scout patrols", () => One("scout").TaskType == ClientUnitTaskType.Patrol, 5);
        BringIntoView(CenterOf(12, 28), exactly: true);
        Wheel(new Vector2(640, 360), -10);
    }

    /// <summary>Turns one box after the other, and each time that kind alone comes or goes.</summary>
    private void TryBoxes(string group, string[] kinds, int mask, Action select)
    {
        ExpectTaken();
        for (var bit = 0; bit < kinds.Length; bit++)
        {
            Switch(ControlsTab, $"{group}/bit{bit}");
            // Follows the box just clicked. A mask of 5 (binary 101) expects "bomber heavy_tank";
            // after bit 0 is flipped it is 4 and expects "heavy_tank". Flips add up, so the last
            // round has every box reversed.
            mask ^= 1 << bit;
            ExpectTaken();
        }

        void ExpectTaken()
        {
            Deselect();
            select();
            Pass(0.5f);
            var taken = kinds.Where(kind => Selection.SelectedUnits.Contains(One(kind)));
            ExpectEqual(string.Join(' ', kinds.Where((_, bit) => (mask >> bit & 1) == 1)), string.Join(' ', taken), $"what {group} takes");
        }
    }

    private void ScoutTheDepot()
    {
        Deselect();
        Select(One("light_tank"));
        DoubleClick(PointAtCell(29, 30));
        HurryUntil("the depot is in sight", () => Depot.IsCanClickable && !Model("light_tank").Moving, 40);
        // The tank must hold its fire beside the depot, or its shots would lower the life that
        // BombsTheDepot measures. The order is given if the tank doesn't have it after the move.
        if (One("light_tank").TaskType != ClientUnitTaskType.DontShoot)
            Click("26_dont_shoot");
        Pass(4);
    }

    private bool BombsTheDepot()
    {
        Deselect();
        Click("btn_select_37");
        var record = ClientBattleContext.Sides[2].BattleSide.Buildings.Single(building => building?.Id == Depot.Id);
        // A bomber that doesn't attack is also a valid outcome, so the wait ends after 200 ticks
        // at the latest and the depot's life decides.
        var (life, end) = (record.Life, Tick + 200);
        ClickOn(Depot);
        HurryUntil("the bomber has had its time", () => record.Life < life || Tick > end, 30);
        return record.Life < life;
    }

    private bool DigsIn()
    {
        Deselect();
        Select(One("siege_gun"));
        // A gun west of X 22 goes to cell (24, 26). On the second run it stands beyond 22 and goes
        // to (24, 28), so it has a new move to finish.
        ClickCell(24, Model("siege_gun").X < 22 ? 26 : 28);
        var end = Tick + 150;
        HurryUntil("the gun has had its time", () => Model("siege_gun").State == Unit.STATE_SPECIAL || Tick > end, 30);
        return Model("siege_gun").State == Unit.STATE_SPECIAL;
    }
}
