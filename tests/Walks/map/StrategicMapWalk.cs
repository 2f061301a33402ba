/*
 * Goes through the page for campaign and world war, first as a new player finds it, then in states
 * that are brought about by hand. Play does the first part itself and calls one method for each
 * later state. Their order matters: the clock is set before the login so that the turn can run out
 * in SeeTurnEnd, and StartBenchmark comes last because it leaves the page for a battle. The later
 * states come from messages and a script on the server, from Lua, and from values changed directly
 * in the client.
 */
using LocalServer.Accounts;
using LocalServer.Campaigns;

namespace Walks;

/// <summary>A new player looks at the campaign and the world war; then at what veterans, other servers and scripts bring to the page.</summary>
internal sealed class StrategicMapWalk : Walk
{
    private static GUIMainStrategicMapSelectMissionPanel Cards => MainUI.Map.SelectMissionPanel;

    protected override void Play()
    {
        // The war's first turn has two minutes left.
        Server.Do(_ => SetClock(TimeSpan.FromDays(3) - TimeSpan.FromMinutes(2)));
        StartAsNewPlayer();
        SkipGuide();
        Click("tabBattle");
        Point("missionInfo/startInitialButton");
        PictureAtAllSizes("missions", "missionInfo", "selectMissionPanel/current");

        Click("buttonMap");
        WaitForText("Salt Bay");
        Pass(1);
        Picture("campaign-map");
        // Point gives the anchor's position and the click goes there, so it reaches what the map
        // has at that place.
        Click(Point("region2/progressAnchor"));
        Point("lockInfo/beginButton");
        WaitForText("Earn 4 stars");
        Picture("locked");

        Click("selectPVPAction");
        Point("wwRegionInfo/startButton");
        Pass(1);
        PictureAtAllSizes("front", "wwRegionInfo");
        Wheel(new Vector2(1080, 200), -10);
        Pass(1);
        Picture("front-details");

        Click(Point("region3/progressAnchor"));
        WaitForText("Nobody fights here");
        Drag(new Vector2(700, 400), new Vector2(400, 400));
        Pass(1);
        Picture("other-region");
        // The drag has moved the map away from the front; this button has to bring the front's
        // panel back.
        Click("toFront");
        Point("wwRegionInfo/startButton");

        Click("buttonMap");
        Click("wwButtons/rulesButton");
        Point("wwRules/close");
        Picture("war-rules");
        Key(KeyCode.Escape);
        Click("wwButtons/infoButton");
        Point("wwInfo/backButton");
        Picture("overview");
        Click("BtnHelp");
        WaitForText("fight over one region");
        Picture("rules");
        Click("window_rule/buttonClose");

        Click("selectPVEAction");
        Point("missionInfo/startInitialButton");
        Click("map_strategic/BtnBack");
        // Entering the page again opens it with the cards, so the map must be asked for once more.
        Click("tabBattle");
        Click("buttonMap");
        PictureAtAllSizes("map", "modes");

        LeafThroughRegions();
        SeeTurnEnd();
        ReadTopLists();
        OpenStartPanel();
        BeTooOld();
        StartBenchmark();
    }

    /// <summary>As a veteran who has won all but the last mission.</summary>
    private void LeafThroughRegions()
    {
        // The wins go into the server's profile first, because the results and the lock that are
        // sent to the client are worked out from it.
        Server.Do(world =>
        {
            var player = world.PlayerOf(1)!;
            foreach (var mission in world.Content.Campaign.MissionsOf(player.Profile).SkipLast(1))
            {
                // The id decides between two and three stars: mission 4 gets 2, mission 5 gets 3.
                // Both kinds of card are seen that way.
                player.Profile.Missions[mission.Id] = new WonMission { Stars = 2 + mission.Id % 2, Times = 1, Experience = 260, IsRewardClaimed = true };
                player.Send(new MissionResultNotification(CampaignRules.ResultOf(player.Profile, mission)));
            }
            player.Send(new SetNextEpisodeInfo(world.Content.Campaign.LockOf(player.Profile)));
        });
        // Nothing is clicked before the first wait, so the page has to come to the last region by
        // itself. The loop ends after region 2, whose click on the button leads to region 1.
        for (int region = GUIMainStrategicMapPanel.CampaignRegions; region > 1; region--)
        {
            WaitUntil($"the cards of region {region} are shown", () => Cards.IsPanelShow && Cards.SelectRegionId == region);
            Point("missionInfo/startInitialButton");
            Picture($"region-{region}");
            Click("buttonPrevious");
        }
        // A pull to the left goes one region forward, from 1 to 2.
        Drag(new Vector2(700, 400), new Vector2(400, 400));
        ExpectEqual(2, Cards.SelectRegionId, "the region after a swipe");

        // Regions counts from zero, so this is region 1. Its first mission is chosen by a direct
        // call and not by a click on the map.
        var points = MainUI.Map.MapPanel.Regions[0].Missions;
        points.SelectMissionsById(points.GetMissionIds[0]);
        Expect(Read("missionInfo").Contains("Boot camp", StringComparison.OrdinalIgnoreCase), "a mission's point opens its briefing");
        Click("buttonMap");
        Pass(2);
        Picture("nearly-won");
    }

    /// <summary>It ends during a search that takes long.</summary>
    private void SeeTurnEnd()
    {
        Click("selectPVPAction");
        Point("wwRegionInfo/startButton");
        Picture("first-turn");
        // Answers the request without making a battle, so the search is still on when the turn
        // ends.
        Server.Script<JoinPvpPlayersRequest>((connection, _) => connection.Session.Send(new JoinPvpPlayersAnswer()));
        Click("wwRegionInfo/startButton");
        // Index 1 is region 2, which has its turn after the first has run out.
        HurryUntil("the next turn has begun", () => MainUI.Map.MapPanel.Regions[1].PVPPart.IsOnTurn, 150);
        Pass(1);
        Picture("second-turn");
        Expect(!IsShown("wwButtons/infoButton"), "nothing stands beside the search");
        // Gives the request back to the server's usual handling before the search is stopped.
        Server.EndScript();
        Click("stopSearchButton");
        Point("wwButtons/infoButton");
        Click(Point("region2/progressAnchor"));
        WaitUntil("its panel shows it", () => Read("wwRegionInfo/labelStageNumber") == "2");
        Pass(1);
        Picture("second-front");
    }

    private void ReadTopLists()
    {
        Server.Do(world =>
        {
            var (player, fractions) = (world.PlayerOf(1)!, world.Content.Battle.Types.Fractions);
            // The last name is made of 14 wide letters, to show whether the columns hold it.
            string[] names = ["Ironside", "Red Fox", "WWWWWWWWWWWWWW"];
            // The values fall with the place, by whole-number division: 900, 450 and 300 for the
            // players, 1500, 750 and 500 for the clans. The clans take fractions 2, 1 and 2, so
            // both are in the list.
            player.Send(new WorldWarTurnUpdateAnswer
            {
                ScoreConfederation = 1840, ScoreResistance = 1210, ScoreProfile = 30, PositionProfile = 57,
                TopProfiles = [.. names.Select((name, index) => new RatingPublicProfile
                    { Profile = world.Describe(new Likeness(50 + index, name, 1 + index % 2, 9 - index, 0, 0)), Value = 900 / (index + 1) })],
                TopClans = [.. names.Select((name, index) => new RatingPublicClan
                    { Clan = new PublicClan { Id = 50 + index, Name = name, Fraction = fractions[2 - index % 2] }, Value = 1500 / (index + 1) })],
            });
        });
        WaitForText("1840");
        Pass(1);
        Picture("top-lists");
    }

    private void OpenStartPanel()
    {
        // Opens the panel from Lua, by the path that scripts use. It is switched off again below,
        // or it would still be open in the next steps.
        LuaManager.Instance.SafeDoString("ClientMainContext.Screen.GUIDispatcher.StrategicMapWindow.StartPvpPanel:SetActive(true)");
        WaitForText("Usual wait");
        Picture("start-panel");
        MainUI.Map.StartPvpPanel.SetActive(false);
    }

    private void BeTooOld()
    {
        Click("map_strategic/BtnBack");
        // One more than the client's own version makes it too old. The page is closed at this
        // moment, so its next opening meets the new limit.
        ClientContext.MinLogicVersion = com.stonecrow.vyr.entities.battle.Battle.VERSION_CURR + 1;
        Click("tabBattle");
        Find("logicVersionError");
        // Showing the page asks, and so does starting it.
        Click("window_dialog/buttonCancel");
        Click("window_dialog/buttonCancel");
        Pass(1);
        Picture("too-old");
        Click("map_strategic/BtnBack");
        // Zero lifts the limit, which StartBenchmark relies on: it waits for the warning to vanish
        // before it starts a battle.
        ClientContext.MinLogicVersion = 0;
    }

    /// <summary>Builds for players hide its button.</summary>
    private void StartBenchmark()
    {
        Click("tabBattle");
        WaitUntilGone("logicVersionError");
        // The argument true takes inactive objects into the search; without it the hidden button
        // wouldn't be found.
        MainUI.Map.GetComponentInChildren<GUIMainBattleStartBenchmarkAction>(true).SetActive(true);
        Click("benchmark");
        WaitForBattle();
    }
}
