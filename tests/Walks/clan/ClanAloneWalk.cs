/*
 * Takes a single new player into a clan that is there already, through a won battle of the world
 * war, and to that battle's entry in the clan's history. He gets his rank first, then applies, and
 * no other client is there to let him in.
 */
namespace Walks;

/// <summary>Whoever is alone on his machine finds company, and fights the world war for it.</summary>
internal sealed class ClanAloneWalk : Walk
{
    private const string Clan = "Iron Wolves";

    protected override void Play()
    {
        StartAsNewPlayer();
        GrantRank(LowestClanRank);
        RiseTo(LowestClanRank);
        SkipGuide();
        ApplyToClan(Clan);
        Pass(0.5f);
        Picture("applied");
        WaitForText(Clan + " has let you in", 60);
        ClickText("OK");
        OpenClanTab(ClanTabCategory.Members);
        WaitForText(MainUI.Player.Name);
        PictureAtAllSizes("members");

        Click("BtnHome");
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        WaitUntil("the battle runs", () => Tick > 30);
        // The victory read next comes from this surrender, so nothing has to be fought out.
        LetComputersGiveUp();
        ReadResult("Victory");
        CloseResult();
        WaitUntil("the clan is among the best", () => Read("clansReconstructor").Contains(Clan));
        Picture("best-clans");

        Click("map_strategic/BtnBack");
        Click("tabClan");
        OpenClanTab(ClanTabCategory.Battles);
        ClickText(MainUI.Player.Name);
        Pass(0.5f);
        Picture("battle");
        Expect(!IsShown("replayButton"), "the history has no replays");
    }
}
