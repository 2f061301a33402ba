/*
 * Leads a new player through the campaign map, the world war and back, with a picture at each
 * stop, and ends in a battle. Regions are clicked at places that Point finds on the map.
 * ClaimReward plants a won mission on the server, so that a reward can be taken without fighting
 * for it.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>A new player looks at the campaign and the world war.</summary>
internal sealed class StrategicMapWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabBattle");
        Point("missionInfo/startInitialButton");
        Picture("missions");

        Click("buttonMap");
        WaitForText("Salt Bay");
        Pass(1);
        Picture("campaign-map");
        Click(Point("region2/progressAnchor"));
        Point("lockInfo/beginButton");
        WaitForText("Earn 4 stars");
        Picture("locked");

        Click("selectPVPAction");
        Point("wwRegionInfo/startButton");
        Pass(1);
        Picture("front");
        Wheel(Point("wwRegionInfo/type1"), -10);
        Pass(1);
        Picture("front-details");

        Click(Point("region3/progressAnchor"));
        WaitForText("Nobody fights here");
        // Pulls the map 300 to the left to bring another region into view.
        Drag(new Vector2(700, 400), new Vector2(400, 400));
        Pass(1);
        Picture("other-region");

        Click("buttonMap");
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
        Click("tabBattle");
        Resize(1024, 768);
        Click("buttonMap");
        Pass(1);
        Picture("narrow");

        // The drag in ClaimReward uses fixed coordinates, so the usual size is restored first.
        Resize(1280, 720);
        ClaimReward();
        Click("missionInfo/startInitialButton");
        WaitForBattle();
    }

    /// <summary>
    /// The victory has to be told twice: the profile entry is what the server keeps, and the
    /// notification lets the client already on the map show it. Both carry the mission's id, read
    /// from the client's own list.
    /// </summary>
    private void ClaimReward()
    {
        var first = BattleTabUtil.OwnPVEMissions[0].Description.Id;
        Server.Do(world =>
        {
            var player = world.PlayerOf(1)!;
            player.Profile.Missions[first] = new WonMission { Stars = WonMission.AllStars, Times = 1 };
            player.Send(new MissionResultNotification(new MissionResult { Description = world.Content.Battle.Missions[first], Stars = 3, Times = 1, Objectives = [] }));
        });
        // Pulls the map to the right, so that the first region can be clicked.
        Drag(new Vector2(400, 400), new Vector2(700, 400));
        Pass(1);
        Picture("won");
        Click(Point("region1/progressAnchor"));
        Click("missionInfo/getRewardButton");
        Point("window_gift/buttonSure");
        Picture("gift");
        Click("window_gift/buttonSure");
    }
}
