using com.stonecrow.vyr.entities.battle.aicomm;
using LocalServer.Accounts;
using LocalServer.Battles;

namespace Walks;

// Into matches and out of them.
internal abstract partial class Walk
{
    protected void OpenWorldWar()
    {
        Click("tabBattle");
        Click("selectPVPAction");
    }

    protected void GiveUpMatch()
    {
        WaitForBattle();
        WaitUntil("the battle runs", () => Tick > 10);
        ClickAnchor("btn_objectives");
        Click("objectivesPanel/buttonSurrender");
        Click("window_dialog/buttonOk");
    }

    /// <summary>From the end of a battle to its result, with all figures shown.</summary>
    protected void ReadResult(string verdict)
    {
        WaitUntil("the result is there", () => IsShown("battle_result") && GUILoadingWindow.Instance == null, 120);
        WaitForText(verdict);
        Pass(0.7f);
        Click(new Vector2(40, 400));
        Pass(0.5f);
    }

    /// <summary>The computers that account fights against flee, as absent people would.</summary>
    protected void LetComputersGiveUp(int accountId = 1)
    {
        var battle = Server.Ask(_ => Server.Battles.BattleOf(accountId)!);
        foreach (var (index, computer) in battle.Plan.Participants.Index().Where(one => one.Item.AccountId == null))
            battle.Post(() => battle.GiveUp(new Seat(battle, 0, computer.Profile.Id, index + 1, computer.Alliance)));
    }

    /// <summary>The headquarters of that account is gone, as if an enemy had destroyed it.</summary>
    protected void LoseHeadquarters(int accountId)
    {
        var battle = Server.Ask(_ => Server.Battles.BattleOf(accountId)!);
        battle.Post(() =>
        {
            var seat = battle.Seats.Find(seat => seat.AccountId == accountId)!;
            battle.Take(seat, seat.Session!, new AICommBuildingRemove { SideId = seat.SideId, Bu = battle.Model.Sides[seat.SideId].Hqs[0].Id });
        });
    }

    /// <summary>Gives all players the stars of that rank. Each has to <see cref="RiseTo"/> it then.</summary>
    protected void GrantRank(int rank) => Server.Do(world =>
        world.Players.ToList().ForEach(player => world.Balances.Add(player.Account, Balance.Stars, world.Content.Profile.ProfileRanks[rank - 1].Stars)));

    /// <summary>Two new players, both of that rank, at their home pages.</summary>
    protected OtherClient StartWithBob(int rank)
    {
        StartAsNewPlayer();
        var bob = AddClient("bob");
        bob.Do(() => StartAsNewPlayer());
        GrantRank(rank);
        bob.Begin(Prepare);
        Prepare();
        bob.Finish();
        return bob;

        void Prepare()
        {
            RiseTo(rank);
            SkipGuide();
        }
    }

    protected void RiseTo(int rank)
    {
        for (int next = MainUI.Player.Rank.Id + 1; next <= rank; next++)
        {
            Click("window_new_rank/buttonOk");
            WaitUntil("the rank has risen", () => MainUI.Player.Rank.Id >= next);
        }
    }

    /// <summary>Closes the result, the windows of the ranks that its stars have brought, and the boxes that were won.</summary>
    protected void CloseResult()
    {
        CloseRanks();
        CloseBoxes();
    }

    protected void CloseRanks()
    {
        ClickText("Next");
        RiseTo(ClientMainContext.Ranks.Last(rank => rank.Stars <= MainUI.Player.Stars).Id);
    }

    protected void CloseBoxes()
    {
        while (HasBox())
        {
            Click("gift_box_track/ok");
            WaitUntil("the box is closed", () => !IsShown("gift_box_track"));
        }
    }

    /// <summary>
    /// The server sends the next window before it answers anything else; it is seen a few frames later. An achievement is such a window,
    /// too, but the client closes it by itself, and then it takes another answer.
    /// </summary>
    private bool HasBox()
    {
        bool isLast = false, isAnswered = false;
        var listeners = new MessageListeners();
        listeners.Add<AchievementReachedNotification>(_ => isLast = false);
        while (!isLast)
        {
            (isLast, isAnswered) = (true, false);
            // The main screen asks this only on other pages, so it is no answer to an older question.
            MainUI.Ask<ProfileStatisticsAnswer>(
                new ProfileStatisticsRequest { Profile = MainUI.Player }, MessageWaiterOptions.NotMandatoryMessage, _ => isAnswered = true);
            WaitUntil("the server has answered", () => isAnswered);
        }
        listeners.Clear();
        Pass(0.2f);
        return IsShown("gift_box_track");
    }

    protected void Acknowledge(string words)
    {
        WaitForText(words);
        Click("window_dialog/buttonOk");
    }
}
