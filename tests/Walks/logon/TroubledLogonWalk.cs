/*
 * Leads derived walks through the logon, whichever known window stands in the way, until a
 * condition holds. GoOnUntil does the work: about once a second of game time it runs the step for
 * a window that is shown. BeTold and BeToldEither use it to reach a message box, then check its
 * words and leave it open, so that Confirm can close it.
 */
namespace Walks;

/// <summary>A walk whose player goes through the windows of the logon as they come, until he is told of some trouble.</summary>
internal abstract class TroubledLogonWalk : Walk
{
    /// <summary>
    /// Seconds of game time for a whole GoOnUntil call; getting past a window doesn't start the
    /// count again.
    /// </summary>
    private const float LongestSilence = 200;
    private const string Ok = "window_dialog/buttonOk";

    protected void BeToldEither(string words, string otherWords)
    {
        GoOnUntil($"a message says \"{words}\"", () => IsShown(Ok));
        WaitUntil($"it says \"{words}\" or \"{otherWords}\"", () => Shows(words) || Shows(otherWords), 1);
    }

    protected void BeTold(string words, string? picture = null)
    {
        GoOnUntil($"a message says \"{words}\"", () => IsShown(Ok));
        WaitForText(words, 1);
        if (picture == null)
            return;
        Point(Ok);
        Picture(picture);
    }

    protected void Confirm() => Click(Ok);

    protected void GoOnToMainScreen()
    {
        GoOnUntil("the logon has ended", () => ApplicationUtils.CurScene == VyrScene.Main);
        WaitForMainScreen();
    }

    protected void GoOnUntil(string what, Func<bool> isSo)
    {
        (string Sign, Action Pass)[] windows =
        [
            ("policy/agree", AgreeToPolicy), ("skipCgBtn", SkipIntro), ("guestLogin", LogInAsGuest),
            ("login_start", EnterServer), ("confAction", () => ChooseFaction()),
        ];
        // Looking at the screen takes longer than a frame.
        for (var end = GameClock.Elapsed.TotalSeconds + LongestSilence; !isSo();)
        {
            Expect(GameClock.Elapsed.TotalSeconds < end, what);
            // One window is passed per round, the first in the list that is shown. When none is,
            // Find gives an empty pair whose Pass is null, and the round only waits.
            Array.Find(windows, window => IsShown(window.Sign)).Pass?.Invoke();
            var next = GameClock.Elapsed + TimeSpan.FromSeconds(1);
            HurryUntil("a second has passed", () => GameClock.Elapsed >= next, UsualPatience);
        }
    }
}
