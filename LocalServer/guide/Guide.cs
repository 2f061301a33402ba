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
        int step = parameters.Number("finishNewbie");
        if (step >= Start.LastGuideStep && player.Account.GuideStep < Start.LastGuideStep)
        {
            mails.Send(player.Profile, Reason.REGISTRATION, Title, Letter, Start.WelcomeGoods);
            world.Popups.Add(player.Profile, PopupKind, true);
        }
        player.Account.GuideStep = step;
        return null;
    }
}
