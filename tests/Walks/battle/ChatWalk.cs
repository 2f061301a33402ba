/*
 * Runs a battle with three clients to check the chat between allies, with a watching friend, and
 * after muting. This walk's own client plays Ada; bob.Do and eve.Do run steps in the clients of
 * the other two, where screen and battle state are theirs. The scenes build on each other: the
 * match needs all three to have arrived, muting comes after the messages Bob must hear, and Eve
 * leaves her place as a friend only at the end.
 */
using LocalServer.Accounts;
using LocalServer.Battles;

namespace Walks;

/// <summary>Two allies and a friend who watches them talk in every way there is. What they write is never taken for markup.</summary>
internal sealed class ChatWalk : Walk
{
    /// <summary>
    /// The ids under which the server keeps the accounts. Play lets the players arrive in this
    /// order, and changing that order would mix them up.
    /// </summary>
    private const int Mission = 405, Ada = 1, Bob = 2, Eve = 3;
    /// <summary>
    /// Both texts hold tags and an icon code, which must show up letter by letter wherever the name
    /// or the line is displayed.
    /// </summary>
    private const string AdasName = "[f0f0f0][b]Ada#ico_gold#", MarkedUpLine = "[ff0000][u]red[-] #ico_gold# [url=x]";

    private OtherClient bob = null!, eve = null!;

    protected override void Play()
    {
        Arrive(isResistance: false);
        (bob, eve) = (AddClient("bob"), AddClient("eve"));
        bob.Do(() => Arrive(isResistance: true));
        eve.Do(() => Arrive(isResistance: false));
        StartMatch();
        SendReadyMessages();
        MarkPlace();
        Write();
        TalkToFriend();
        Mute();
        WatchBoosts();
    }

    private void Arrive(bool isResistance)
    {
        StartAsNewPlayer(isResistance);
        SkipGuide();
        Click("tabBattle");
        ExpectTicket();
    }

    private void StartMatch()
    {
        Server.Do(world =>
        {
            // The name has to change before Person describes the profile, or the battle would
            // start with the old one.
            world.Accounts[Ada].Profile.Name = AdasName;
            Participant Person(int id) => new(id, world.Describe(world.Accounts[id].Profile), 0);
            // The computer players borrow Eve's description, but have no account and fight in
            // alliance 1. Eve herself takes no part and is free to watch later.
            Participant Computer() => Person(Eve) with { AccountId = null, Alliance = 1 };
            Server.Battles.Start(
                new BattlePlan(world.Content.Battle.Missions[Mission], BattleTypes.RANKING, [Person(Ada), Person(Bob), Computer(), Computer()], _ => { }));
        });
        Find("popupDialog/labelTimer", 120);
        // Waiting for a certain number makes the picture show the same moment on each run.
        WaitUntil("the countdown is at 2", () => Read("popupDialog/labelTimer") == "2");
        Pass(0.3f);
        Picture("countdown");
        WaitForBattle();
        bob.Do(() => WaitForBattle());
    }

    private void Say(string entry)
    {
        ClickAnchor("button_chat");
        Click($"chatWindow/{entry}");
    }

    private void WriteLine(string text)
    {
        // Nothing is clicked here, so the input must have the focus already. Find makes sure that
        // it is there before typing starts.
        Find("window_chat_input/input");
        Type(text);
        Key(KeyCode.Enter);
    }

    private void SendReadyMessages()
    {
        ClickAnchor("button_chat");
        Picture("menu");
        Key(KeyCode.Escape);
        // Say opens the window by the same button, so the old one must be gone first.
        WaitUntilGone("chatWindow");
        Say("help");
        bob.Do(() => WaitForText($"{AdasName}: I need help!"));
        Say("need");
        Picture("subjects");
        Click("chatCategoryWindow/artillery");
        bob.Do(() => WaitForText("We need artillery"));
    }

    private void MarkPlace()
    {
        // Worked out in Ada's client and handed to Bob, who marks the cell. Ada must then see both
        // the message and the marker.
        var place = OwnSide.Headquarters[0].Cell + new Point2i(5, -2);
        bob.Do(() =>
        {
            Say("defendHere");
            ClickCell(place.x, place.y);
        });
        WaitForText("Defend A!");
        Find("minimap_chat_marker");
        Pass(1);
        Picture("marker");
    }

    private void Write()
    {
        Say("chatButtonSendText");
        Click("window_chat_input/all");
        Click("window_chat_input/input");
        Type("Good luck [b]all");
        Picture("writing");
        Click("window_chat_input/okBtn");
        // The input window turns square brackets into bars, so [b] arrives as |b|.
        bob.Do(() => WaitForText("Good luck |b|all"));

        // As a client would that doesn't replace the brackets.
        AICommandHelper.SendChatMessage(MarkedUpLine, ChatStyle.Team);
        bob.Do(() =>
        {
            WaitForText($"{AdasName}: {MarkedUpLine}");
            Picture("lines");
            Say("history");
            WaitForText("I need help!");
            WaitForText(MarkedUpLine);
            Picture("history");
            Click(new Vector2(300, 600));
        });
    }

    private void TalkToFriend()
    {
        var profile = Server.Ask(world => world.Accounts[Ada].Profile.Id);
        // Eve's client must know whom she watches before the server adds her to the battle.
        eve.Do(() => ClientContext.ReplayProfileId = profile);
        Expect(Server.Ask(world => Server.Battles.TryAddFriend(world.Accounts[Eve], world.Accounts[Ada])), "a friend may watch");
        eve.Do(() =>
        {
            WaitForBattle();
            Click("obChatButton");
            WriteLine("Mind the left ford");
        });
        WaitForText("Mind the left ford");
        Picture("friend");
        Click("chatPostReconstructor/button");
        WriteLine("Will do");
        eve.Do(() =>
        {
            WaitForText("Will do");
            Picture("watching");
        });
    }

    /// <summary>The friend leaves and comes back as an ordinary observer.</summary>
    private void WatchBoosts()
    {
        eve.Do(() =>
        {
            ClickAnchor("btn_objectives");
            Click("objectivesPanel/buttonSurrender");
            Click("window_dialog/buttonOk");
            WaitForMainScreen();
            ExpectTicket();
        });
        // Eve has to be out of the battle and back at her ticket before she is added in her new
        // role.
        Server.Do(world => Server.Battles.AddObserver(world.Accounts[Eve], Server.Battles.BattleOf(Ada)!));
        eve.Do(WaitForBattle);
        // Ada starts the boost only when Eve is in the battle, so that Eve can see it run.
        ClickAnchor("btn_boost");
        ClickAnchor("btn_boostlist_item_1");
        eve.Do(() =>
        {
            Click("battleAllianceItems0/battleSideItems0/detailBtn");
            WaitUntil("the boost is seen running", () => SceneObject.FindAll<GUIOBBoostItem>().Any(slot => slot.IsActiveAndEnabled), 10);
            Pass(2);
            Picture("observer");
        });
    }

    private void Mute()
    {
        // Taken here because OwnSide within bob.Do would be Bob's own side.
        var ada = OwnSide.Id;
        bob.Do(() =>
        {
            Click("battleDetailButton");
            WaitForText(AdasName);
            Click("window_battle_detail/buttonInput");
            Find("goInputClose");
            Picture("players");
            Click("window_battle_detail/closeBtn");
        });
        Say("ready");
        WaitForText("Ready to attack");
        // Ada has seen her message by now, so it was sent. Bob waits until his battle is more than
        // five ticks past this one; without that, a message still on its way would pass for a
        // muted one.
        var tick = Tick;
        bob.Do(() =>
        {
            WaitUntil("the message has come", () => Tick > tick + 5);
            Expect(!Shows("Ready to attack") && ClientBattleContext.Sides[ada].ChatMessageClose, "a muted player isn't heard");
        });
    }
}
