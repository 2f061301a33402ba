/*
 * Plays 1500 random deeds on the main screen, after giving the new player stars, gold and credits
 * on the server. Play calls DoSomething, lets up to five frames pass and checks that the scene is
 * still the main one. At fixed intervals it also cuts the line, or lets GoHome escape to the home
 * window and compare the balances of server and client. One Random makes the choices throughout,
 * so an added or removed draw changes all that follows it.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>Senseless clicks, words and Escapes on all pages and windows of the main screen, with a line that breaks: no error, and always a way home.</summary>
internal sealed class PagesWalk : Walk
{
    /// <summary>
    /// Cuts come after deeds 400, 800 and 1200, ways home after 250, 500 and so on to 1500; within
    /// 1500 deeds the two never coincide.
    /// </summary>
    private const int Deeds = 1500, DeedsInARow = 250, DeedsPerCut = 400, Wealth = 5000;

    /// <summary>What would begin a battle, end the game or leave the main screen.</summary>
    private static readonly string[] Forbidden = ["tabBattle", "startBattle", "startButton", "missionInfo", "logout", "buttonExit"];

    /// <summary>
    /// Compared with a label's whole text, unlike the Forbidden names, which may be any part of a
    /// path.
    /// </summary>
    private static readonly string[] Beginnings = ["Start", "Search", "To battle", "Fight"];

    /// <summary>What Escape leaves to the player: questions, and a prize that has been drawn.</summary>
    private static readonly string[] Answers = ["window_dialog/buttonCancel", "window_lottery/receiveButton"];

    private const string EndOfGame = "Close the game";

    private static readonly string[] Words = ["Hello", "12", "-1", "<b>[ff0000]#ico_1#{0}|", "   "];

    /// <summary>
    /// Without a readable number in SEED the seed is 1, so plain runs repeat the same draws.
    /// </summary>
    private readonly Random random = new(int.TryParse(Environment.GetEnvironmentVariable("SEED"), out var seed) ? seed : 1);

    private static GUIMainDispatcher Pages => MainUI.Screen.GUIDispatcher;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world =>
        {
            var account = world.Accounts[1];
            world.Balances.Add(account, Balance.Stars, world.Content.Profile.ProfileRanks[4].Stars);
            world.Balances.Add(account, Balance.Gold, Wealth);
            world.Balances.Add(account, Balance.Credits, Wealth);
        });
        for (var i = 1; i <= Deeds; i++)
        {
            DoSomething();
            for (var frames = random.Next(6); frames > 0; frames--)
                Step();
            Expect(ApplicationUtils.CurScene == VyrScene.Main, $"deed {i} leaves the player on the main screen");
            if (i % DeedsPerCut == 0)
                Server.Cut();
            if (i % DeedsInARow == 0)
                GoHome(i);
        }
    }

    private void GoHome(int deed)
    {
        Picture($"after {deed}");
        // Twelve tries at most, ending early at home with no dialog open. A visible answer button
        // goes before Escape, because Escape doesn't close those windows.
        for (var i = 0; i < 12 && !(Pages.ActiveWindow == Pages.HomeWindow && !IsShown("window_dialog")); i++)
        {
            if (Array.Find(Answers, IsShown) is { } answer)
                Click(answer);
            else
                Key(KeyCode.Escape);
            Pass(0.6f);
        }
        Picture($"home {deed}");
        Expect(Pages.ActiveWindow == Pages.HomeWindow, "Escape leads home from anywhere");
        // The two sides may differ for a moment, so they are compared repeatedly: null stands for
        // agreement, the text tells the difference.
        WaitFor(() =>
        {
            var kept = Server.Ask(world => (world.Accounts[1].Gold, world.Accounts[1].Profile.Credits));
            var shown = (ClientContext.Gold, ClientContext.ActiveProfile!.Credits);
            return kept == shown ? null : $"The server keeps {kept} gold and credits, the client shows {shown}";
        }, 20);
    }

    private void DoSomething()
    {
        // Escape can bring up this question; it is answered at once, before a random click can end
        // the game.
        if (Shows(EndOfGame))
        {
            ClickText("Stay");
            return;
        }
        var at = AnyPlace();
        // One frame has to pass after the move, or Hovered would still tell what lay under the old
        // place.
        Host.PointerMove(at);
        Step();
        // The check comes before the press: a forbidden name anywhere in the path, or a
        // beginning's label inside the hit object, drops the deed, though it still counts in Play.
        if (Pointer.Hovered.IsAlive(out var hit) && (Forbidden.Any(Sight.PathOf(hit).Contains) || Sight.Texts().Exists(text => text.Label.Transform.IsChildOf(hit.Transform) && Beginnings.Contains(text.Text))))
            return;
        // The numbers 0 to 3 stand for one rarer deed each; the other eight of twelve are plain
        // clicks.
        switch (random.Next(12))
        {
            case 0: Key(KeyCode.Escape); break;
            case 1: Type(Words[random.Next(Words.Length)]); Key(KeyCode.Enter); break;
            case 2: Wheel(at, random.Next(-3, 4)); break;
            case 3: Drag(at, AnyPlace()); break;
            default: Host.PointerDown(at); Step(); Host.PointerUp(); Step(); break;
        }
    }

    /// <summary>Mostly on a button.</summary>
    private Vector2 AnyPlace()
    {
        var screen = ScreenUtils.GetScreenRect();
        // One time in four the list is left empty, which leads to a random point of the screen, as
        // it does when no button can be seen. Otherwise a visible button or toggle whose place
        // lies on the screen is drawn.
        var buttons = random.Next(4) == 0 ? [] : SceneObject.FindAll<UIButton>().Select(button => button.SceneObject).Concat(SceneObject.FindAll<UIToggle>().Select(toggle => toggle.SceneObject))
            .Where(thing => Sight.WhyUnseen(thing) == null).Select(Sight.PlaceOf).Where(place => screen.Contains(place)).ToArray();
        return buttons.Length > 0 ? buttons[random.Next(buttons.Length)] : new Vector2(random.Next(screen.Width), random.Next(screen.Height));
    }
}
