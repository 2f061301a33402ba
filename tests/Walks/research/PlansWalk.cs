using LocalServer.Accounts;
using LocalServer.Transport;

namespace Walks;

/// <summary>
/// A player keeps two plans. His game ends while he changes from one to the other, and both are whole afterwards. It ends again when he has
/// paid for a third one; with no gold left he gets it all the same, and finds it there although he has closed the list at once.
/// </summary>
internal sealed class PlansWalk : Walk
{
    private const string Rifleman = "tree0/item0", ScoutCar = "tree0/item1";

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabResearch");
            WaitForText("Points spent");
            Learn(Rifleman);
            Click("btnChangeProgram");
            Click("talent_plan1/BtnUse");
            WaitForText("0/6");
            Click("guiTelentSelectProgramInfo/btnClose");
            Learn(ScoutCar);
            Click("btnChangeProgram");
        });
        Server.CutAt<UpgradeTemplateRequest>();
        player.Do(() =>
        {
            Click("talent_plan0/BtnUse");
            WaitForText("Reconnecting");
        });
        player.Kill();
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Gold, 2000));
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabResearch");
            WaitForText("Points spent");
            ExpectPlans("103001", "103101");
            Click("btnChangeProgram");
            Click("talent_plan2/BtnUse");
        });
        Server.CutAt<IdsCommonRequest>();
        player.Do(() =>
        {
            ClickText("Open");
            WaitForText("Reconnecting");
        });
        player.Kill();
        ExpectEqual(50, Server.Ask(world => world.Accounts[1].Gold), "the gold that is left");
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabResearch");
            WaitForText("Points spent");
            Click("btnChangeProgram");
            Click("talent_plan2/BtnUse");
            ClickText("Open");
            Click("guiTelentSelectProgramInfo/btnClose");
            Pass(2);
            ExpectPlans("103001", "103101", "");
            Click("btnChangeProgram");
            Pass(1);
            PictureAtAllSizes("plans", "guiTelentSelectProgramInfo");
            Click("togBuildUnit");
            WaitForText("Buildings: plans");
            Click("togFightUnit");
            WaitForText("Units: plans");
        });
        BuyTwiceAtOnce(player);
        BuyAfterACut(player);
        ExpectEqual(50, Server.Ask(world => world.Accounts[1].Gold), "the gold after the third plan");
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Experience, world.Content.Profile.Levels[^1].Xp));
        player.Do(TakeSuggestion);
    }

    /// <summary>While the server hasn't answered yet: one place more would be shown than it has sold.</summary>
    private void BuyTwiceAtOnce(OtherClient player)
    {
        List<ServerConnection> asked = [];
        Server.Script<IdsCommonRequest>((connection, request) =>
        {
            if (request.Command == "UNLOCK_TECH")
                asked.Add(connection);
        });
        player.Do(() =>
        {
            Click("talent_plan3/BtnUse");
            ClickText("Open");
            Click("talent_plan4/BtnUse");
            ClickText("Open");
            Pass(0.5f);
        });
        ExpectEqual(1, asked.Count, "the number of purchases before the first answer");
        Server.EndScript();
        Server.Do(_ => asked[0].Send(new IdsCommonAnswer("UNLOCK_TECH") { ErrorCode = "Not now." }));
    }

    /// <summary>The question is lost with the line, so no answer will come to it.</summary>
    private void BuyAfterACut(OtherClient player)
    {
        Server.Script<IdsCommonRequest>((connection, request) =>
        {
            if (request.Command != "UNLOCK_TECH")
                return;
            Server.EndScript();
            connection.Close();
        });
        player.Do(() =>
        {
            Click("talent_plan3/BtnUse");
            ClickText("Open");
            WaitForText("Reconnecting");
            WaitUntil("the line is back", () => !Shows("Reconnecting"));
            Click("talent_plan3/BtnUse");
            ClickText("Open");
            WaitForText("Not enough gold");
        });
    }

    /// <summary>With all points he has a recommended plan in place of the one in use.</summary>
    private void TakeSuggestion()
    {
        WaitForText("1/30");
        Click("togRecommend");
        Click("recommendTemplate/BtnUse");
        WaitForText("Choose the plan that it replaces.");
        Picture("replace");
        Click("talent_plan0/BtnUse");
        ClickText("Replace");
        WaitForText("30/30");
        Click("guiTelentSelectProgramInfo/btnClose");
        PictureAtAllSizes("all-points", "panel_talent");
        ExpectEqual("Infantry", Read("labelProgramName"), "the plan in use");
    }

    private static void ExpectPlans(params string[] levels) => ExpectEqual(string.Join(' ', levels),
        string.Join(' ', TalentUtils.GetCustomTalentPlanInfos(TalentUnitType.FIGHT_UNIT).Select(plan => string.Join(',', plan.UpgradeLevelIds))), "the plans");

    private void Learn(string talent)
    {
        Click(talent);
        Click("btnAdd");
        WaitForText("1/6");
    }
}
