/*
 * Plays a scenario in which each panel of the battle can be opened in turn, and checks every mode
 * on the way. Play is one long chain of clicks, so each step needs the mode that the one before it
 * left. Visit enters a mode, checks it and leaves it again, while Show waits for a mode and has
 * Look examine the controls. At the end CoveredShare measures how much of the field the controls
 * hide when no mode is open.
 */
namespace Walks;

/// <summary>
/// Each arrangement of the interface: nothing is cut or lies on something else, and at rest the field is free.
/// With ALL_SIZES=1, at every usual size of the window.
/// </summary>
internal sealed class LayoutsWalk : Walk
{
    private const string Controls = "battle_window/controls";
    /// <summary>
    /// Building removal and the super weapon are left through Decline, the polygon and demining
    /// through Cancel.
    /// </summary>
    private const string Cancel = "buttonCancelationCancel", Decline = "buttonConfirmCancel";

    protected override void Play()
    {
        StartRange("../orders/arsenal", Fraction.CONFEDERATION_ID);
        ClickOn(OwnBuildings("silo")[0]);
        Click("buttonUnit1");
        Show(GUIBattleLayoutType.SelectionBuilding);
        // Pressed again so soon, the same button has to bring up the message that follows.
        Click("buttonUnit1");
        WaitForText("The next one can follow", 2);
        Visit("buttonRemove", GUIBattleLayoutType.BuildingRemove, Decline);
        ClickAnchor("btn_building_close");

        Click("buttonBuild");
        Show(GUIBattleLayoutType.BuildingList);
        // Barracks need a power station, and these are upgraded.
        ClickAnchor("btn_bldlist_item_5");
        Show(GUIBattleLayoutType.BuildingSet);
        ClickAnchor("btn_building_cancel");
        Visit("buttonSpawn", GUIBattleLayoutType.SpawningList, "panelBuild/close");
        Visit("hud_boost_button", GUIBattleLayoutType.BoostList, "panelBuild/close");
        Visit("buttonSelectionPolygon", GUIBattleLayoutType.SelectPolygon, Cancel);

        Select(OwnUnits("engineer")[0]);
        Visit("17_demine_ground", GUIBattleLayoutType.UnitDemining, Cancel);
        Click("panelDeselection");
        ClickAnchor("btn_select_all");
        Click("firstGroup/button");
        Show(GUIBattleLayoutType.SelectionUnits);
        Click("panelDeselection");

        HurryUntil("the super weapon is ready", () => OwnSide.SuperWeaponReadyCount() > 0, 300);
        Visit("hud_super_weapon", GUIBattleLayoutType.SuperWeaponTargeting, Decline);
        // Declining has to lead back to the default mode first, or the share below would count the
        // plates of the targeting.
        Show(GUIBattleLayoutType.Default);
        Expect(CoveredShare() < 0.2f, $"at rest under a fifth of the field is covered, not {CoveredShare():P0}");
        ClickAnchor("btn_objectives");
        Look("menu", "objectivesPanel/box");
    }

    private void Visit(string wayIn, GUIBattleLayoutType layout, string wayOut)
    {
        Click(wayIn);
        Show(layout);
        Click(wayOut);
    }

    private void Show(GUIBattleLayoutType layout)
    {
        WaitUntil($"the mode is {layout}", () => Mode == layout, 2);
        Look($"{layout}", Controls);
    }

    private void Look(string title, string thing)
    {
        // Only the presence of the variable counts, so ALL_SIZES=0 turns this on as well.
        if (Environment.GetEnvironmentVariable("ALL_SIZES") != null)
        {
            PictureAtAllSizes(title, thing);
            return;
        }
        Pass(0.3f);
        Picture(title);
        // Without faults the joined text is empty, and otherwise a failure lists them all.
        ExpectEqual("", string.Join("; ", Tidiness.FindFaults([Find(thing)])), "what is untidy");
    }

    /// <summary>
    /// Samples the window at points 8 apart and counts those under a visible sprite, so plates that
    /// overlap count once. At 1280 by 720 there are 160 times 90, or 14400 points, and a fifth of
    /// them is 2880.
    /// </summary>
    private float CoveredShare()
    {
        const int Spacing = 8;
        var plates = Find(Controls).GetComponentsInChildren<UISprite>().Where(sprite => Sight.WhyUnseen(sprite) == null)
            .Select(sprite => (Low: Camera.Interface!.WorldToScreen(sprite.WorldCorners[0]), High: Camera.Interface.WorldToScreen(sprite.WorldCorners[2])))
                .ToList();
        var places = from x in Enumerable.Range(0, Display.Width / Spacing)
                     from y in Enumerable.Range(0, Display.Height / Spacing)
                     select new Vector2(x, y) * Spacing;
        // The low edge belongs to a plate and the high edge does not.
        return (float)places.Average(at =>
            plates.Exists(plate => at.X >= plate.Low.X && at.X < plate.High.X && at.Y >= plate.Low.Y && at.Y < plate.High.Y) ? 1 : 0);
    }
}
