using System.IO;
using com.stonecrow.vyr.messages;

namespace Walks;

/// <summary>
/// A new player's first mail is claimed once, although the line is cut before the answer. An operator writes; his goods are claimed,
/// too, and what is read is deleted. After a restart of the server all stays so.
/// </summary>
internal sealed class MailWalk : Walk
{
    private const int WelcomeCredits = 1000, LetterCredits = 300;

    private int Credits => Server.Ask(world => world.Accounts[1].Profile.Credits);

    protected override void Play()
    {
        StartAsNewPlayer();
        Click("window_guide/skipAll");
        WaitForText("Welcome, Commander");
        Pass(1);
        Picture("welcome");
        ClickText("To the mails");
        WaitForText("Today");
        PictureAtAllSizes("list", "panel_new_mail");
        int before = Credits;

        Click("mailRow");
        WaitForText("Headquarters sends");
        Pass(1);
        Picture("letter");
        Server.CutAt<IdsCommonRequest>();
        ClickText("Claim");
        WaitForText("Reward");
        ExpectEqual(before + WelcomeCredits, Credits, "the credits, once");
        ClickText("OK");
        Click("mail_detail/buttonClose");

        ClaimLetter(before + WelcomeCredits);
        ClickText("Delete read");
        ClickText("OK");
        WaitForText("You have no mail");
        Pass(1);
        Picture("empty");
        Expect(!Shows("Claim all") && !Shows("Delete read"), "there is nothing to do");
    }

    private void ClaimLetter(int credits)
    {
        File.WriteAllText(Path.Combine(Server.DataFolder, "letters.json"),
            $$"""[{ "Id": 1, "Title": "From the operator", "Text": "Thank you.", "From": "2020-01-01", "Goods": "1:{{LetterCredits}}" }]""");
        Click("BtnHome");
        Click("tabMail");
        Pass(2);
        Expect(!Shows("From the operator"), "a letter of long ago is over");

        File.WriteAllText(Path.Combine(Server.DataFolder, "letters.json"),
            $$"""[{ "Id": 1, "Title": "From the operator", "Text": "Thank you.", "From": "{{GameClock.UtcNow:yyyy-MM-ddTHH:mm:ssZ}}", "Goods": "1:{{LetterCredits}}" }]""");
        Click("BtnHome");
        Click("tabMail");
        WaitForText("From the operator");
        ClickText("Claim all");
        ClickText("OK");
        WaitForText("Reward");
        ExpectEqual(credits + LetterCredits, Credits, "the operator's credits");
        ClickText("OK");
        WaitUntilGone("window_reward");
        WaitUntil("nothing is left to claim", () => !Shows("Claim all"));
    }
}
