/*
 * Plays two clients by turns: the walk's own player and bob, whose steps run inside bob.Do. Each
 * waits for what the other has just caused, so the order of the blocks can't be changed freely.
 * Start runs for the own player first, and the later texts rely on it: he is Commander 1, bob
 * Commander 2.
 */
namespace Walks;

/// <summary>From a post in the chat to its writer's card, from there to a battle with him, and to its result on both sides.</summary>
internal sealed class PlayerCardsWalk : Walk
{
    protected override void Play()
    {
        var bob = AddClient("bob");
        Start();
        bob.Do(() =>
        {
            Start();
            Click("chatBar");
            Click("chat_window/inputPost");
            Type("Who dares to fight me?");
            Key(KeyCode.Enter);
            WaitForText("Who dares to fight me?");
            Click("chat_window/buttonClose");
        });

        Click("chatBar");
        WaitForText("Who dares to fight me?");
        Click("general_window/head");
        // Being there isn't enough: the button counts as usable when its sprite is white.
        WaitUntil("he can be invited", () => Find("invite_battle").GetComponent<UISprite>()!.Color == Color.White);
        Pass(0.5f);
        Picture("card");
        Click("view_profile");
        Click("addFriend");
        WaitUntilGone("addFriend");
        Picture("friend");
        Click("BtnBack");
        Click("chatBar");
        Click("general_window/head");
        // The card is opened anew from the post, so this shows that the friendship made on the
        // profile page has reached it.
        Expect(!IsShown("add_friend"), "he is a friend");
        WaitUntil("he can be invited", () => Find("invite_battle").GetComponent<UISprite>()!.Color == Color.White);
        Click("invite_battle");
        Pass(0.5f);
        Picture("choice");
        Click("battle_type_choice/selectTraining");
        WaitUntil("the room is open", () => Read("red1").Contains("Commander 1"));
        bob.Do(() =>
        {
            WaitForText("Commander 1 invites you to a room");
            Picture("invited");
            Click("room_invitations/yes");
            WaitUntil("he sits opposite", () => Read("blue1").Contains("Commander 2"));
            // For the guest this button only reports that he is ready; the host's click on it
            // further down starts the battle.
            Click("startpk");
        });
        WaitUntil("he is ready", () => IsShown("blue1/readyState"));
        Picture("room");
        Click("startpk");
        WaitForBattle();
        // Bob's surrender decides the match, hence Victory here and Defeat for him.
        bob.Do(GiveUpMatch);
        ReadResult("Victory");
        Picture("result");
        ClickText("Next");
        WaitUntil("the room is there again", () => Read("red1").Contains("Commander 1"));
        bob.Do(() => ReadResult("Defeat"));
    }

    private void Start()
    {
        StartAsNewPlayer();
        SkipGuide();
    }
}
