/*
 * Checks two things that strengthen a side: a bought pack, by the time that a research takes, and
 * talents, by the computer's loadout in the next battle. Play gives the gold, buys the pack and
 * only then begins the research, since the shorter time is what it measures. What the client shows
 * is compared with the plan that the server holds for the battle.
 */
using LocalServer.Accounts;
using com.stonecrow.vyr.content;

namespace Walks;

/// <summary>
/// A player buys the pack that halves the time of research. In his next match the computer has as many talents as he has points,
/// and the strike silo isn't offered, as he hasn't researched it.
/// </summary>
internal sealed class StrengthsWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Gold, 100));
        BuyPack();
        Click("tabResearch");
        Click("pages/research");
        ClickText("Cheaper production");
        Pass(1);
        Picture("half the time");
        Click("buyAction");
        WaitUntil("the research runs", () => MainUI.Player.ActiveUpgrades.Count == 1);
        // Time left only falls, so 60 is an upper limit: two minutes halved are 60 seconds at the
        // start and a little less when read here.
        Expect(UpgradesHelper.SecondsLeft(MainUI.Player.ActiveUpgrades[0]) <= 60, "it takes one minute in place of two");
        Picture("running");
        ShowModel();
        Click("BtnHome");
        Fight();
    }

    private void BuyPack()
    {
        Click("tabStore");
        ClickText("Packs");
        ClickText("Workshop pack");
        Click("buyButton");
        WaitUntil("the pack is there", () => Server.Ask(world => world.Accounts[1].Packs.ContainsKey(Goods.ID_QUICK_START_PACK)));
        Click("BtnHome");
    }

    /// <summary>As only scripts do.</summary>
    private void ShowModel()
    {
        var turntable = Find("turntable");
        // The model shown so far goes first, or the picture would hold it along with the new one.
        SceneObject.Destroy(turntable.Transform.GetChild(0).SceneObject);
        GUIDataUtil.GetModel("conf_siege_gun", "1034", turntable);
        Pass(1);
        Picture("showcase");
    }

    private void Fight()
    {
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        WaitUntil("the battle runs", () => Tick > 20);
        var plan = Server.Ask(_ => Server.Battles.BattleOf(1)!.Plan);
        var levels = plan.Participants.First(one => one.AccountId == null).Loadout.Levels;
        // The participant without an account is the computer. Except leaves out the levels it
        // starts with and counts a repeated one once.
        ExpectEqual(12, levels.Except(Upgrades.StartLevels).Count(), "the computer's talents");
        Click("buttonBuild");
        // The list must be filled first: on an empty one the check below would pass without
        // proving anything.
        WaitForText("Power station");
        Expect(!Find("buildingsReconstructor").GetComponentsInChildren<GUIBattleListConstructionItem>().Any(item => item.Prototype.Type == BuildingType.BU_TYPE_NUCLEAR_SILO),
            "the strike silo isn't offered");
        Picture("buildings");
    }
}
