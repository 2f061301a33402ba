using com.stonecrow.vyr.content;

namespace LocalServer;

/// <summary>How far each player has come in the main screen's guide. Whoever is through is welcomed, with a window and a mail.</summary>
internal sealed class Guide(World world, Mails mails)
{
    private const string PopupKind = "welcome", Title = "{#43010}", Text = "{#43011}", Letter = "{#43012}";

    private NewPlayer Start => world.Content.Profile.NewPlayer;

    public void Register(Requests requests)
    {
        world.Products.Check(Start.WelcomeGoods, "newplayer.json", nameof(Start.WelcomeGoods));
        requests.Command("FINISH_NEWBIE", SaveStep);
        world.Popups.Describe<bool>(PopupKind, (_, _) => TextWindows.Create(Title, Text, TextWindows.Ok, TextWindows.ToMails));
    }

    private JsonNode? SaveStep(Player player, JsonNode parameters)
    {
        // Whoever is through stays so, or he could be welcomed again.
        if (player.Account.GuideStep >= Start.LastGuideStep)
            return null;
        player.Account.GuideStep = parameters.Number("finishNewbie");
        if (player.Account.GuideStep >= Start.LastGuideStep)
        {
            mails.Send(player.Profile, Reason.REGISTRATION, Title, Letter, Start.WelcomeGoods);
            world.Popups.Add(player.Profile, PopupKind, true);
        }
        return null;
    }
}
