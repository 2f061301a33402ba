/*
 * Takes a new player's mailbox from the welcome mail to an empty list, with an operator's letter,
 * a rank's mail and a friend's present on the way. Claims are checked against the credits in the
 * server's world, not only against the screen. The order matters: the list is emptied before Rise,
 * which counts unread mails, and UseScripts builds on the read mail that Rise leaves behind.
 */
using System.IO;
using com.stonecrow.vyr.messages;

namespace Walks;

/// <summary>
/// A new player's first mail is claimed once, although the line is cut before the answer. An operator writes; his goods are claimed,
/// too, and what is read is deleted. A rank brings a mail of its own, and scripts reach what no button does.
/// </summary>
internal sealed class MailWalk : Walk
{
    /// <summary>
    /// What the first mail pays, and what the operator's letter is both written with and expected
    /// to pay.
    /// </summary>
    private const int WelcomeCredits = 1000, LetterCredits = 300;

    private int Credits => Server.Ask(world => world.Accounts[1].Profile.Credits);

    protected override void Play()
    {
        StartAsNewPlayer();
        Click("window_guide/skipAll");
        WaitForText("Welcome, Commander");
        Pass(1);
        Picture("welcome");
        Expect(Read("battlePassWeek").Contains("week"), "the home page names the pass's week");
        ClickText("Open mail");
        WaitForText("Today");
        PictureAtAllSizes("list", "panel_new_mail");
        // Read before the claim, since every later sum starts from it.
        int before = Credits;

        Click("mailRow");
        WaitForText("Headquarters sends");
        Pass(1);
        Picture("letter");
        // Set only now, so that the claim is the request that meets the cut and not one sent while
        // the mail was opened.
        Server.CutAt<IdsCommonRequest>();
        DoubleClick(Point("mail_detail/fetchAction"));
        WaitForText("Reward");
        // A second claim would show its message a moment after the reward, so the walk gives it
        // time before saying that there is none.
        Pass(0.3f);
        Expect(!MainUI.Screen.CommonMessageWindow.IsShowing, "a double click claims once");
        // Exactly 1000 more: a claim repeated after the cut and paid twice would give 2000.
        ExpectEqual(before + WelcomeCredits, Credits, "the credits, once");
        ClickText("OK");
        ClickBeside("mail_detail");

        ClaimLetter(before + WelcomeCredits);
        ClickText("Delete read");
        ClickText("Delete");
        WaitForText("You have no mail");
        Pass(1);
        Picture("empty");
        Expect(!Shows("Claim all") && !Shows("Delete read"), "there is nothing to do");

        Rise();
        UseScripts();
    }

    private void Rise()
    {
        Click("BtnHome");
        GrantRank(2);
        RiseTo(2);
        // ClaimLetter's mails are deleted by now, so the rank's mail is the only unread one and
        // the count must be 1.
        WaitUntil("the mail of the rank has come", () => ClientContext.NewMailManager.GetUnreadMailCount() == 1);
        Click("tabMail");
        ClickText("Ratings and contracts");
        WaitForText("three contracts a day");
        Pass(1);
        Picture("opened");
        Click("mail_detail/buttonClose");
    }

    /// <summary>Scripts have a strip for news, a page for lists of their own, and can delete everything.</summary>
    private void UseScripts()
    {
        Server.Do(world => new LocalServer.Mails(world).Send(world.Accounts[1].Profile, Reason.FriendGift, "A present", "Have fun with it.", "2:5"));
        Click("BtnHome");
        // One again, because Rise opened the rank's mail and only the present is unread.
        WaitUntil("the mail that came meanwhile is counted", () => ClientContext.NewMailManager.GetUnreadMailCount() == 1);
        LuaManager.Instance.SafeDoString("NoticeUtils.AddNewNotice('The server is closed from midnight to one. All battles end before, and nothing of what you own is lost.', 6, 1)");
        WaitForText("The server is closed");
        Pass(1);
        Picture("strip");
        WaitUntil("the strip is gone", () => !Shows("The server is closed"));

        var pages = MainUI.Screen.GUIDispatcher;
        // No button leads to this page, so it is made from its template, tied to the mail tab and
        // handed the client's list. OpenMail then takes the first entry, which must be the
        // present.
        var page = LoomTools.AddChild(pages.GUIRoot, Templates.Find("panel_mail"))!.GetComponent<GUIMainMailWindow>()!;
        page.Initiate(pages.GetMainWindowTab(GUIWindowType.Mail)!);
        page.OnMailListCompleted(ClientContext.NewMailManager.Mails);
        Pass(1);
        Picture("list-of-scripts");
        page.OpenMail(ClientContext.NewMailManager.Mails[0]);
        WaitForText("From a friend");
        Pass(1);
        Picture("present");
        Click("mail_detail/buttonClose");
        LuaManager.Instance.SafeDoString("ClientContext.NewMailManager:RemoveAllMailRequest()");
        WaitUntil("all mails are gone", () => ClientContext.NewMailManager.Mails.Count == 0);
        // The client's list alone could be emptied without the server knowing, so its own list is
        // counted too.
        ExpectEqual(0, Server.Ask(world => world.Accounts[1].Profile.Mails.Count), "the mails that the server keeps");
    }

    /// <summary>
    /// The parameter is the balance before the letter. The file is written twice with the same Id:
    /// first with a date long past, when nothing may appear, then with the present time, when it
    /// must. Going home and back to the tab opens the list anew each time.
    /// </summary>
    private void ClaimLetter(int credits)
    {
        Server.Write("letters.json",
            $$"""[{ "Id": 1, "Title": "From the operator", "Text": "Thank you.", "From": "2020-01-01", "Goods": "1:{{LetterCredits}}" }]""");
        Click("BtnHome");
        Click("tabMail");
        // Nothing can be waited for when nothing should come, so time passes before the check.
        Pass(2);
        Expect(!Shows("From the operator"), "a letter of long ago is over");

        // With two dollar signs only doubled braces are filled in, so the single ones stay part of
        // the JSON.
        Server.Write("letters.json",
            $$"""[{ "Id": 1, "Title": "From the operator", "Text": "Thank you.", "From": "{{GameClock.UtcNow:yyyy-MM-ddTHH:mm:ssZ}}", "Goods": "1:{{LetterCredits}}" }]""");
        Click("BtnHome");
        Click("tabMail");
        WaitForText("From the operator");
        ClickText("Claim all");
        ClickText("Claim");
        WaitForText("Reward");
        ExpectEqual(credits + LetterCredits, Credits, "the operator's credits");
        ClickText("OK");
        WaitUntilGone("window_reward");
        WaitUntil("nothing is left to claim", () => !Shows("Claim all"));
    }
}
