/*
 * Takes a new player through his profile and checks the results on the page, in the client's state
 * and, through Server.Ask, in the server's record of account 1. Rename, WriteSignature and
 * ChangeHead go on in the window that Play has opened, while the later steps find their own way
 * there. They also build on one another: SeeTheRest opens the battle won in Fight, and ComeBack
 * looks in a second battle for the points spent in LearnSkills.
 */
using com.stonecrow.vyr.scenes.main.gui.profile;
using LocalServer.Accounts;

namespace Walks;

/// <summary>A player makes his profile his own: name, signature, head, frame and skills. After another start all is there.</summary>
internal sealed class ProfileWalk : Walk
{
    private const int FirstVictory = 11;
    /// <summary>
    /// The signature ends in a piece that looks like markup; the wait in WriteSignature looks only
    /// for the words before it.
    /// </summary>
    private const string NewName = "Ironside", Sign = "See you at the ford [b]";

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("ProfileInfo/head");
        WaitForText("Commander 1");
        Pass(0.5f);
        PictureAtAllSizes("overview");
        Rename();
        WriteSignature();
        ChangeHead();
        Fight();
        LearnSkills();
        WinCampaignMedal();
        SeeTheRest();
        ComeBack();
    }

    private void Rename()
    {
        Click("personal_window/change_name");
        Acknowledge("Be civil");
        Click("change_player_name/inputAction");
        Type(NewName);
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Click("change_player_name/okButton");
        // Reads the whole page again at each try, so the new name may appear anywhere on it.
        WaitUntil("the page has the new name", () => Read("personal_window").Contains(NewName));
    }

    private void WriteSignature()
    {
        Click("personal_window/edit_sign");
        Type(Sign);
        // Escape has to drop what was typed, so the text for an empty signature must still be
        // there; only the second round, ended with Enter, keeps it.
        Key(KeyCode.Escape);
        WaitForText("No signature yet");
        Click("personal_window/edit_sign");
        Type(Sign);
        Key(KeyCode.Enter);
        WaitForText("See you at the ford");
    }

    private void ChangeHead()
    {
        Click("personal_window/iconItem");
        WaitForText("Press a portrait");
        // Rows count from zero, so this is the second portrait. It is the one put to use, and the
        // check at the end expects its head, 102.
        ClickRow(1);
        PictureAtAllSizes("portraits");
        Click("btnUse");
        WaitForText("In use");
        ClickRow(4);
        // The store button of this other portrait is only pointed at, so the head in use stays the
        // one from row 1.
        Point("btnStore");
        ClickText("Frames");
        // Portraits and frames are rows of the same type, so their number tells when the list has
        // changed. Row 5 below is the last of the six.
        WaitUntil("the frames are there", () => Rows().Count == 6);
        ClickRow(5);
        Pass(0.2f);
        PictureAtAllSizes("frames");
        ClickText("Done");
        WaitForText(NewName);
        Click("personal_window/iconItem");
        WaitForText("Press a portrait");
        Click("BtnBack");
        WaitForText(NewName);
        Click("BtnBack");
        // The portraits were opened a second time and left by the back button without a choice,
        // and that must not have changed the head on the server.
        ExpectEqual(102, Server.Ask(world => world.Accounts[1].Profile.Head), "the head");
    }

    private List<ProfileChangeHeadBaseItem> Rows() => [.. Find("changeHeadWindow").GetComponentsInChildren<ProfileChangeHeadBaseItem>()];

    /// <summary>
    /// Skip and Take yield an empty sequence instead of an exception while the row is missing, and
    /// the rows are gathered anew whenever the function is called.
    /// </summary>
    private void ClickRow(int place) => Click(Point($"Row {place}", () => Rows().Skip(place).Take(1).Select(row => row.SceneObject)));

    /// <summary>The empty list of battles leads to the first one. Its victory is an achievement, which is paid once.</summary>
    private void Fight()
    {
        Click("ProfileInfo/head");
        ClickText("Battles");
        WaitForText("will appear here");
        Picture("no-battles");
        Click("battleList/act");
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        HurryUntil("the battle runs", () => Tick > 20, 60);
        LetComputersGiveUp();
        ReadResult("Victory");
        CloseResult();
        // The server's list is awaited, since a window still due could come up over the button
        // that is clicked next.
        WaitUntil("all windows are read", () => Server.Ask(world => world.Accounts[1].Profile.Popups.Count == 0));
        Expect(Server.Ask(world => world.Accounts[1].Profile.PaidAchievements.Contains(FirstVictory)), "the first victory is paid");
        Click("map_strategic/BtnBack");
    }

    private void LearnSkills()
    {
        GrantRank(4);
        RiseTo(4);
        Click("ProfileInfo/head");
        ClickText("Battle data");
        // Two presses raise the skill from 0 to 2 on the page, but they are settled only by the
        // apply button below. ComeBack expects the same 2 in battle.
        for (int point = 0; point < 2; point++)
            ClickEntry<GUIMainProfileSkillPointsItem>("skillPointsPanel", row => row.SkillPoint.Id == SkillPointType.ID_CP, "plusButton");
        PictureAtAllSizes("skills");
        Click("skillPointsPanel/applyButton");
        WaitUntil("the points are spent", () => ClientMainContext.SkillPointsConfiguration.Skills[SkillPointType.ID_CP] == 2);
    }

    /// <summary>It is on the page at once.</summary>
    private void WinCampaignMedal()
    {
        Click("BtnHome");
        Server.Do(world =>
        {
            // The missions are entered as won straight in the server's record, with their rewards
            // already claimed. The deed is noted after the loop, when the whole campaign is
            // complete.
            var profile = world.Accounts[1].Profile;
            foreach (var mission in world.Content.Campaign.MissionsOf(profile))
                profile.Missions[mission.Id] = new WonMission { Stars = 1, Times = 1, IsRewardClaimed = true };
            world.Deeds.Note(profile, "missions_won");
        });
        WaitForText("You have won every mission of your campaign");
        PictureAtAllSizes("campaign-medal", "custom_reward/box");
        Click("custom_reward/ok");
        Click("ProfileInfo/head");
        // The client's own player is asked, so the medal must have reached it without another
        // logon.
        WaitUntil("the medal is there", () => MainUI.Player.Medals.Count == 1);
        Pass(1);
        Picture("with-medal");
    }

    private void SeeTheRest()
    {
        ClickText("Achievements");
        WaitForText("1/25");
        Pass(0.5f);
        PictureAtAllSizes("achievements");
        ShowReachedLevel();
        ClickText("Honours");
        Pass(0.5f);
        Picture("medals");
        ClickText("Battles");
        Click("battleList/itemPrefab");
        // The battle from Fight is the only one so far, so the first entry must carry the winner's
        // mark on the allies' side and not on the enemies'.
        Expect(IsShown("itemPrefab/alliesSide/winner") && !IsShown("itemPrefab/enemiesSide/winner"), "the player has won");
        Pass(0.5f);
        PictureAtAllSizes("battles", "battleList");
        Click("BtnHome");
    }

    /// <summary>As only scripts do.</summary>
    private void ShowReachedLevel()
    {
        var achievement = ClientMainContext.Achievements[1];
        // The notice is raised by hand from the client's own achievement data, so it appears
        // whether or not the player has reached that level.
        MainUI.Screen.AchivementINotification.Show(new() { Achievement = achievement, AchievementLevel = achievement.Levels[1] });
        Pass(0.3f);
        Picture("reached");
        Click("achievement_reached/ok");
        var season = MainUI.Screen.Build<GUISeasonResultWindow>("season_result", isShown: true);
        season.InitData(lastRankCode: 4004, currentRankCode: 5002, lastMaxStar: 5, currentMaxStar: 5);
        season.StartFirstAnim(null);
        WaitForText("Click to continue");
        Picture("last-season");
        season.StartSecondAnim(null);
        WaitForText("The new season");
        Picture("new-season");
        // The window was built by hand above and has to be removed by hand, or it would stay over
        // the page on which SeeTheRest goes on clicking.
        SceneObject.Destroy(season.SceneObject);
    }

    private void ComeBack()
    {
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        HurryUntil("the battle runs", () => Tick > 20, 60);
        // The player's side is found by his profile id. The 2 comes from the two presses in
        // LearnSkills and shows that the skill counts in the battle, not just on the page.
        ExpectEqual(2, BattleModel.Sides.Values.First(side => side.ProfileId == MainUI.Player.Id).SkillCP, "the command points that were learned");
    }
}
