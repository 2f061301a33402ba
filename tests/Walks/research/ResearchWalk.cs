using LocalServer.Accounts;

namespace Walks;

/// <summary>
/// A player researches cheaper riflemen: it is paid once although the line is cut, goes on while the server is down, and is announced
/// when it is done. The next one is hurried for gold, a third cancelled, and one is taken back for its credits.
/// </summary>
internal sealed class ResearchWalk : Walk
{
    private const int RiflemanId = 30;

    private static int Credits => ClientContext.ActiveProfile!.Credits;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabResearch");
        Click("pages/research");
        WaitForText("Cheaper production");
        Pass(1);
        PictureAtAllSizes("research", "panel_upgrades");
        LookAround();
        Begin();
        Finish();
        Hurry();
        TakeBack();
        RunOut();
    }

    private static int Price() => ClientMainContext.UnitPrototypes.Find(unit => unit.Id == RiflemanId)!.Price;

    private void LookAround()
    {
        ClickText("Assault rifle");
        Pass(1);
        Picture("weapon");
        Click("buildingsToggle");
        WaitForText("Supply depot");
        Wheel(new(120, 450), -20);
        ClickText("Satellite uplink");
        WaitForText("Strike clearance");
        Pass(1);
        Picture("building");
        Click("unitsToggle");
    }

    private void Begin()
    {
        ClickText("Cheaper production");
        Picture("offer");
        Server.CutAt<UpgradeRequest>();
        Click("buyAction");
        WaitForText("Reconnecting");
        WaitUntil("the research runs", () => IsShown("inProgressPanel"));
        ExpectEqual(1850, Credits, "the credits");
        Picture("running");
    }

    private void Finish()
    {
        int price = Price();
        Click("BtnHome");
        Pass(1);
        Picture("home");
        HurryUntil("the research is done", () => IsShown("window_research_done"), 150);
        Picture("finished");
        Expect(Price() < price, "riflemen are cheaper");
        ClickText("Show");
        WaitForText("1/3");
    }

    /// <summary>The next level of the riflemen needs a higher rank, so it is the scout car's turn.</summary>
    private void Hurry()
    {
        Click("buyAction");
        WaitForText("Needed first");
        ClickText("Scout car");
        ClickText("Cheaper production");
        Click("buyAction");
        WaitUntil("the next research runs", () => IsShown("inProgressPanel"));
        Click("upgradeAccelerateBig");
        WaitUntil("it is done", () => IsShown("window_research_done"));
        ClickText("Close");
    }

    private void TakeBack()
    {
        int credits = Credits;
        Click("degradeAction");
        WaitForText("150 credits");
        Picture("take back");
        Click("window_dialog/buttonOk");
        WaitUntil("the credits are back", () => Credits == credits + 150);
    }

    /// <summary>Who lacks credits is led to where they are sold.</summary>
    private void RunOut()
    {
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Credits, -Credits));
        WaitUntil("there are no credits", () => Credits == 0);
        Click("buyAction");
        Click("window_dialog/buttonOk");
        WaitForText("Store");
        Pass(1);
        Picture("store");
    }
}
