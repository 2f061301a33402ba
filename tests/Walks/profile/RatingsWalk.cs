/*
 * Lifts a new player into the ratings and then moves through them by wheel, by the search for
 * oneself and by name, and from a match result to the opponent's place and profile. Stars are
 * given and the expected opponent is asked for directly on the server; the rest is mostly clicks
 * and text on the screen. BecomeRated comes first, as it closes the rank windows before the tab is
 * clicked, and FindTheOpponent comes last because it leaves the ratings for a battle.
 */
using System.Numerics;
using LocalServer.Accounts;

namespace Walks;

/// <summary>The ratings from the menu: pages, oneself and others by name.</summary>
internal sealed class RatingsWalk : Walk
{
    /// <summary>
    /// Used both for the gift of stars and for the question about the opponent; the two have to
    /// agree for the expected name to be right.
    /// </summary>
    private const int StarsOfFourthRank = 95;

    /// <summary>
    /// A fixed point on the screen at which the wheel is turned, so it has to lie over the list in
    /// the window's present layout.
    /// </summary>
    private static readonly Vector2 List = new(520, 500);

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        BecomeRated();
        Click("tabRatings");
        WaitForText("Your place");
        Pass(0.5f);
        PictureAtAllSizes("players");
        TurnPages();
        FindSomebody();
        LookAtClans();
        FindTheOpponent();
    }

    private void BecomeRated()
    {
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Stars, StarsOfFourthRank));
        // The stars come in one gift that passes three ranks, and each of ranks 2, 3 and 4 shows a
        // window of its own to close.
        for (int rank = 2; rank <= 4; rank++)
            Click("window_new_rank/buttonOk");
    }

    private void TurnPages()
    {
        for (int step = 0; step < 40; step++)
        {
            Wheel(List, -1);
            Pass(0.1f);
        }
        WaitUntil("the second page is there", () => Read("panel_rating").Contains("21"));
        Pass(0.5f);
        Picture("second-page");
    }

    private void FindSomebody()
    {
        Click("itemPrefab/rankHint");
        Pass(0.5f);
        Picture("rank-hint");
        ClickText("Back to the list");
        Click("findSelfPanel/button");
        WaitForText("Back");
        Pass(0.5f);
        Picture("oneself");
        ClickText("Back to the list");
        Click("findByNamePanel/input");
        Type("ar");
        Click("findByNamePanel/button");
        // The second pass shows that the names found are still listed after one has been opened
        // and left again.
        for (int name = 0; name < 2; name++)
        {
            Click("findList/itemPrefab");
            ClickText("Back to the list");
        }
    }

    private void LookAtClans()
    {
        ClickText("Clans");
        Pass(0.5f);
        PictureAtAllSizes("clans");
    }

    /// <summary>From the result of a match to the opponent's place, and from there to his profile.</summary>
    private void FindTheOpponent()
    {
        Click("BtnHome");
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        HurryUntil("the battle runs", () => Tick > 20, 60);
        LetComputersGiveUp();
        ReadResult("Victory");
        // This has to name the commander who was met in the battle, because his name is what the
        // panel is searched for after the click on his icon.
        var opponent = Server.Ask(world => world.Describe(world.Commanders.Near(StarsOfFourthRank, Fraction.RESISTANCE_ID)));
        Click("pvpResults/second/icon");
        Click("gift_box_track/ok");
        WaitUntil("the opponent is found", () => IsShown("playerInfoPanel") && Read("playerInfoPanel").Contains(opponent.Name));
        Pass(0.5f);
        PictureAtAllSizes("opponent");
        // The bar has to be found while the list is filled, or its absence in the empty list below
        // would prove nothing.
        Find("itemsReconstructorBar/front");
        ClickText("Cooperative");
        WaitForText("Nothing here yet");
        Pass(0.5f);
        Expect(!IsShown("itemsReconstructorBar/front"), "an empty list has no scroll bar");
        Picture("nobody");
        ClickText("World war");
        WaitForText("Your place: 1");
        // The profile is opened by id through a direct call, not by a click in the ratings.
        LuaManager.Instance.OpenProfileView(opponent.Id);
        WaitUntil("his profile is open", () => IsShown("personal_window") && Read("personal_window").Contains(opponent.Name));
        Pass(0.5f);
        Picture("his-profile");
        ShowRecruiter();
        Expect(!IsShown("personal_window/change_name") && !IsShown("battleListTab"), "only one's own profile can be changed");
        Click("BtnHome");
        Click("ProfileInfo/head");
        // The player's own name has to be back, so the page must not keep the opponent's data from
        // the visit before.
        WaitForText("Commander 1");
    }

    /// <summary>Nobody here has been recruited, so no page shows this card by itself.</summary>
    private void ShowRecruiter()
    {
        var card = LoomTools.AddChild(Find("personal_window"), Templates.Find("profile_recruiter"))!;
        // The card takes its data from the open profile window, so this works only while the
        // opponent's profile is shown.
        card.GetComponent<GUIMainProfileRecruiterInfo>()!.Show(MainUI.Screen.GUIDispatcher.ProfileWindow!.Proifle);
        Pass(0.5f);
        Picture("recruiter");
        SceneObject.Destroy(card);
    }
}
