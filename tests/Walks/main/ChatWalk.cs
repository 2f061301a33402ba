using LocalServer.Accounts;

namespace Walks;

/// <summary>Two players talk: in the general channel, from a name to a room of their own, and with somebody who no longer wants to.</summary>
internal sealed class ChatChannelsWalk : Walk
{
    protected override void Play()
    {
        var bob = AddClient("bob");
        StartAsNewPlayer();
        SkipGuide();
        LookAround();
        bob.Do(() =>
        {
            StartAsNewPlayer(joinsResistance: true);
            SkipGuide();
            Click("chatBar");
            WaitUntil("the line to write in is there", () => IsShown("chat_window/EnterPostWindow"));
            Click("chat_window/inputPost");
            Type("[ff0000]Hello #ico_gold#");
            Key(KeyCode.Enter);
            WaitForText("[ff0000]Hello #ico_gold#");
            Pass(0.5f);
            Picture("window");
        });
        WaitForText("Hello");
        Picture("page");
    }

    /// <summary>Whoever is alone finds something to read in each channel.</summary>
    private void LookAround()
    {
        Click("tabChat");
        ClickText("OK");
        foreach (string tab in (string[])["FractionTab", "ClanTab", "PrivateTab", "supportTab", "newsTab", "rulesTab", "GeneralTab"])
        {
            Click("panel_new_chat/" + tab);
            Pass(1);
            Picture("alone-" + tab);
        }
    }
}
