namespace Walks;

internal sealed class MainScreenWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        WaitForText("Welcome, commander");
        Picture("guide");
        Click("TutorialBottomPanel");
        WaitUntil("the guide points", () => IsShown("arrowGo"));
        Picture("guide-arrow");
        Click("tabBattle");
        Click("BtnBack");
        Pass(1);
        Picture("home");
    }
}
