/*
 * Builds a notification around a single window of fixed width, whose blocks stand in the order
 * header, text, buttons; the two shared buttons are ready to be passed to Create.
 */
using com.stonecrow.vyr.entities.tms;

namespace LocalServer;

/// <summary>Windows with a heading, a text and buttons. Texts may name others, as "{#43001}".</summary>
internal static class TextWindows
{
    private const int Width = 620, TitleSize = 24, TextSize = 20;
    private const string MailPage = "12";

    public static readonly TMSButton Ok = TMSButton.CreateButtonOk(0, []);

    public static readonly TMSButton ToMails = TMSButton.CreateButtonLocalized(
        1, "{#43003}", [new TMSButtonAction("OpenPage", [new TMSMethodPrimitiveArgument(MailPage)])]);

    /// <summary>
    /// Without buttons the array is empty, and the window still gets its block for them.
    /// </summary>
    public static TextMessageNotification Create(string title, string text, params TMSButton[] buttons) => new()
    {
        Window = new TMSWindow(Width,
        [
            new TMSBlockHeader(title, TitleSize, TMSTextAlignment.ALIGNMENT_LEFT),
            new TMSBlockText(text, TextSize, TMSTextAlignment.ALIGNMENT_LEFT),
            new TMSBlockButtons(buttons),
        ]),
    };
}
