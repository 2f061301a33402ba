/*
 * Spends points on the talents page and follows their effect from the unit's figures into a battle
 * and past a restart. Spend, TakeBack and ChangePlans run in this order on one plan, whose count
 * goes from 0 to 5 and back to 4 of 6. That 4/6 is what the last check finds again.
 */
namespace Walks;

/// <summary>
/// A new player spends his first points, is told why the lower rows are closed, changes his plan, and finds all as he left it after a restart.
/// </summary>
internal sealed class TalentsWalk : Walk
{
    private const string Rifleman = "tree0/item0", ScoutCar = "tree0/item1", RocketTrooper = "tree0/item3";
    private const int RiflemanId = 30;

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabResearch");
            WaitForText("Points spent");
            Pass(1);
            PictureAtAllSizes("talents", "panel_talent");
            // Taken before the first point is spent, as the measure for both comparisons, on the
            // page and in the battle.
            int life = Life();
            Spend();
            Expect(Life() > life, "the riflemen are stronger");
            TakeBack();
            ChangePlans();
            Click("BtnHome");
            StartFirstMission();
            // Ids in the battle are normalized before they are compared with the plain one. The
            // riflemen's three points are still in the plan, as TakeBack removes only the rocket
            // trooper's.
            Expect(ClientBattleContext.OwnSide.BattleSide.UnTypes.Values.First(unit => EntityUtils.NormalizePrototypeId(unit.Id) == RiflemanId).Life > life,
                "the riflemen are stronger in the battle");
        });
        RestartAll(player);
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabResearch");
            WaitForText("4/6");
            ExpectEqual("Plan 1", Read("labelProgramName"), "the plan in use");
        });
    }

    private static int Life() => ClientMainContext.UnitPrototypes.Find(unit => unit.Id == RiflemanId)!.Life;

    private void Spend()
    {
        Click(RocketTrooper);
        Click("btnAdd");
        WaitForText("Spend 4 points above in this tree first.");
        Picture("closed row");
        Click(Rifleman);
        // Three points here and one in the scout car make the 4 that open the rocket trooper's
        // row; his own is the fifth.
        for (int points = 1; points <= 3; points++)
        {
            Click("btnAdd");
            WaitForText($"{points}/3");
        }
        Click(ScoutCar);
        // The second click on a chosen talent spends a point, without btnAdd.
        Click(ScoutCar);
        WaitForText("4/6");
        Click(RocketTrooper);
        Click("btnAdd");
        WaitForText("5/6");
        Picture("five points");
        Click("btnCheck");
        Click("GUIMainUnitInfo/head");
        Pass(1);
        Picture("figures");
        Click(RocketTrooper);
        // Had the click reached the talent as well, it could have spent a point and made this 6/6.
        ExpectEqual("5/6", Read("togFightUnit/points"), "the points after a click that only closed the figures");
    }

    private void TakeBack()
    {
        Click(Rifleman);
        Click("btnMin");
        WaitForText("Others build on this talent.");
        // The riflemen's point is refused while the rocket trooper rests on it, so his goes first:
        // 5 becomes 4.
        Click(RocketTrooper);
        Click("btnMin");
        WaitForText("4/6");
    }

    private void ChangePlans()
    {
        Click("btnChangeProgram");
        Click("talent_plan1/BtnUse");
        WaitForText("0/6");
        Picture("second plan");
        Click("btnRules");
        WaitForText("How plans work");
        Picture("rules");
        Key(KeyCode.Escape);
        Click("togRecommend");
        WaitForText("Recommended plans need all 30 points.");
        PictureAtAllSizes("recommended", "guiTelentSelectProgramInfo");
        Click("togCustom");
        // Returning to the first plan must bring back its 4 points, although the second one had
        // none.
        Click("talent_plan0/BtnUse");
        WaitForText("4/6");
        Click("guiTelentSelectProgramInfo/btnClose");
        Click("togZoom");
        Pass(1);
        Picture("large");
    }
}
