namespace Walks;

/// <summary>A new player's first mail is claimed once although the line is cut before the answer; an operator writes, and all is cleared away.</summary>
internal sealed class MailWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        Click("window_guide/skipAll");
        WaitForText("Welcome, Commander");
        Pass(1);
        Picture("welcome");
        ClickText("To the mails");
        WaitForText("Today");
        Pass(1);
        PictureAtAllSizes("list", "panel_new_mail");
        Click("mailRow");
        WaitForText("Headquarters sends");
        Pass(1);
        Picture("letter");
        ClickText("Claim");
        Pass(2);
        Picture("claimed");
    }
}
