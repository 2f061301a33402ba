/*
 * Drives three clients at once: calls outside a Do act for the first player, Commander 1, while
 * bob is Commander 2 and cid Commander 3. The room on the server is what they share, so after one
 * has acted, another waits until his own page shows it. Seats are followed by name (red1, blue1,
 * red2, blue2, bench1), and a step counts on who sits where after the last one. Ownership moves as
 * well: from the first player to bob, and back to him at the end.
 */
namespace Walks;

/// <summary>Three players meet in a room: invitations, a swap, a chat, another owner, a battle that one of them watches.</summary>
internal sealed class RoomFriendsWalk : Walk
{
    protected override void Play()
    {
        // The order of the three starts matters: texts and invitations below count on the numbers
        // 1, 2 and 3.
        Start();
        var (bob, cid) = (AddClient("bob"), AddClient("cid"));
        bob.Do(Start);
        cid.Do(Start);
        Click("tabModes");
        Click("panel_pvp/custom");
        WaitUntil("the room is open", () => Read("red1").Contains("Commander 1"));
        Click("showBtn");
        ClickText("Online");
        WaitForText("Commander 3");
        Picture("guests");

        Invite(2);
        bob.Do(() =>
        {
            WaitForText("Commander 1 invites you to a room: Custom room");
            Picture("invited");
            Click("room_invitations/no");
        });
        WaitForText("Commander 2 has declined your invitation");
        bob.Do(() =>
        {
            Click("tabModes");
            Click("panel_pvp/custom");
            // With a room of his own, he is asked about it when he accepts the second invitation.
            WaitUntil("he holds a room himself", () => Read("red1").Contains("Commander 2"));
        });
        Pass(10);
        Key(KeyCode.Escape);
        InviteFromHome(2);
        bob.Do(() =>
        {
            Click("room_invitations/yes");
            WaitForText("You hold a room.");
            Picture("asked");
            // While the invitation is still there.
            ClickText("OK");
        });
        WaitUntil("the guest sits opposite", () => Read("blue1").Contains("Commander 2"));
        bob.Kill();
        bob.Start();
        bob.Do(() =>
        {
            StartAsKnownPlayer();
            // After the crash he must be found in the same seat, and no longer marked as away.
            WaitUntil("he has his seat again", () => Read("blue1").Contains("Commander 2") && !IsShown("blue1/away"));
            Picture("back-after-crash");
        });
        Click("invite_team_btn");
        // The bracket after the word is there while he has to wait; further down, the text must be
        // exactly "Recruit" again.
        WaitUntil("he can't call again at once", () => Read("invite_team_btn").Contains("Recruit ("));
        Picture("recruiting");
        cid.Do(() =>
        {
            Click("tabChat");
            ClickText("OK");
            WaitForText("Commander 1 wants a battle");
            Expect(!Shows("CustomRoom"), "the call reads like any other post");
            Picture("call-on-page");
            Click("BtnBack");
            Click("chatBar");
            WaitForText("Commander 1 wants a battle");
            Picture("call");
            Click("chat_window/join");
        });
        WaitUntil("the third has come", () => Read("red2").Contains("Commander 3"));
        WaitUntil("he can call again", () => Read("invite_team_btn") == "Recruit", 15);

        // The choice of a side stays open while others change places.
        Click("red1/Switch_frac");
        // This wish is left unanswered. It has to vanish when bob leaves the seat that he offered.
        bob.Do(() => Click("red2/take"));
        cid.Do(() =>
        {
            WaitForText("Commander 2 wants to swap seats with you");
            Picture("swap");
        });
        bob.Do(() =>
        {
            // The second click meets a seat that he has already taken, and must not bring up a
            // message.
            DoubleClick(Point("blue2/seat"));
            WaitUntil("he has moved, and nothing else", () => Read("blue2").Contains("Commander 2") && !MainUI.Screen.CommonMessageWindow.IsShowing);
        });
        cid.Do(() => WaitUntil("the wish has gone with its seat", () => !Shows("wants to swap seats"), 5));
        bob.Do(() =>
        {
            // Back to blue1, as the exchange below takes that for his seat.
            Click("blue1/seat");
            WaitUntil("he is back", () => Read("blue1").Contains("Commander 2"));
        });
        // Bob goes from blue1 to red2 and cid the other way; the second call, with the seats
        // turned round, puts both back.
        AskEachOther("blue1", "red2");
        AskEachOther("red2", "blue1");
        bob.Do(() => Click("red2/take"));
        cid.Do(() =>
        {
            WaitForText("Commander 2 wants to swap seats with you");
            ClickText("Accept");
        });
        WaitUntil("they have changed places", () => Read("red2").Contains("Commander 2") && Read("blue1").Contains("Commander 3"));
        ClickText("Resistance");
        bob.Do(() =>
        {
            Click("popupList");
            ClickText("Is everybody ready?");
        });
        WaitUntil("the line stands above his seat", () => Read("red2").Contains("Is everybody ready?"));
        Picture("chat");
        Click("CustomWindow/chat");
        WaitForText("Is everybody ready?");
        Click("chat_window/inputPost");
        Type("Not yet");
        Key(KeyCode.Enter);
        WaitForText("Not yet");
        Pass(0.5f);
        Picture("chat-window");
        Click("chat_window/buttonClose");
        // Nobody else has said that he is ready, so the owner's start is refused.
        Click("startpk");
        WaitForText("Not everybody is ready.");

        // Losing the line costs the first player the room. When he returns as a guest, the same
        // button no longer starts a battle but says that he is ready.
        Server.Cut();
        bob.Do(() => WaitUntil("he owns the room now", () => IsShown("red2/crown")));
        WaitUntil("the former owner is back as a guest", () => Read("state_label") == "Ready" && !IsShown("red1/away"));
        // On the bench cid will watch, and his seat opposite the first player becomes free for
        // bob.
        cid.Do(() => Click("bench1/take"));
        bob.Do(() =>
        {
            // Bob's page must show the seat as free before he clicks it.
            WaitUntil("the seat opposite is free", () => !Read("blue1").Contains("Commander 3"));
            Click("blue1/seat");
        });
        // The second click must not take the readiness back: the label has to end at "Cancel
        // ready".
        DoubleClick(Point("startpk"));
        WaitUntil("he is ready", () => Read("state_label") == "Cancel ready");
        Picture("ready");
        bob.Do(() =>
        {
            // The owner starts only when he sees the guest's mark, or he would be refused as
            // above.
            WaitUntil("the first is ready", () => IsShown("red1/readyState"));
            Click("startpk");
        });
        WaitForBattle();
        cid.Do(WaitForBattle);
        bob.Do(GiveUpMatch);
        ReadResult("Victory");
        Picture("result");
        Expect(!IsShown("watchReplay"), "nobody is offered a replay that his room would refuse");
        ClickText("Next");
        bob.Do(() =>
        {
            ReadResult("Defeat");
            ClickText("Next");
        });
        // Cid clicks nothing after the battle, so his client has to find its own way back to the
        // room.
        cid.Do(() => WaitUntil("all are there again", () => Read("red1").Contains("Commander 1") && !IsShown("red1/away") && !IsShown("blue1/away"), 120));
        cid.Do(() => Picture("together"));
        LoseOwner(bob);

        // That is a yes from both.
        void AskEachOther(string bobsSeat, string cidsSeat)
        {
            bob.Do(() => Click(cidsSeat + "/take"));
            cid.Do(() =>
            {
                WaitForText("Commander 2 wants to swap seats with you");
                Click(bobsSeat + "/take");
            });
            WaitUntil("they sit as both wanted", () => Read(cidsSeat).Contains("Commander 2") && Read(bobsSeat).Contains("Commander 3"));
        }
    }

    /// <summary>He closes the game in the middle of the battle.</summary>
    private void LoseOwner(OtherClient owner)
    {
        Click("startpk");
        owner.Do(() =>
        {
            WaitUntil("the first is ready", () => IsShown("red1/readyState"));
            Click("startpk");
            WaitForBattle();
        });
        owner.Kill();
        GiveUpMatch();
        ReadResult("Defeat");
        ClickText("Next");
        // The crown comes to red1 only after some time, while the former owner still has his seat,
        // marked as away.
        HurryUntil("the room has passed on", () => IsShown("red1/crown"), 200);
        Expect(IsShown("blue1/away"), "his seat is kept");
    }

    private void Start()
    {
        StartAsNewPlayer();
        SkipGuide();
    }

    /// <summary>As from his card. The room is kept, and comes into sight again.</summary>
    private void InviteFromHome(int commander)
    {
        Key(KeyCode.Escape);
        WaitForText("Your room, 1 of 6");
        // Opens the choice directly with the description that the server gives of the account; the
        // commander's number is its index there.
        MainUI.Screen.CustomBattleSelectType.Show(Server.Ask(world => world.Describe(world.Accounts[commander].Profile)));
        Click("selectTraining");
        WaitUntil("the room is in sight", () => IsShown("CustomWindow"));
    }

    /// <summary>
    /// Finds the entry in the drawer by profile id, which is the commander's number, so the order
    /// of the list doesn't matter.
    /// </summary>
    private void Invite(int commander) => ClickEntry<GUICustomReleationItem>("drawer", item => item.GetProfileId == commander, "invite");
}
