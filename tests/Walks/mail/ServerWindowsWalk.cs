/*
 * Brings up the windows that a server can send, takes a picture of each and closes it. They come
 * by three ways: from letters.json, from popups queued in the server's world, and from messages
 * handed straight to the client's windows. See is the common step, so each window has to be passed
 * before the next is looked for. The event is written before the player starts, and the offer at
 * the end leads through its news to the cooperative page.
 */
using System.IO;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.entities.skirmish;
using com.stonecrow.vyr.entities.tournament;
using com.stonecrow.vyr.entities.uw;
using com.stonecrow.vyr.messages;
using LocalServer;

namespace Walks;

/// <summary>The operator has announced an event. All windows that the server can send are seen once.</summary>
internal sealed class ServerWindowsWalk : Walk
{
    /// <summary>A click beside the window closes it.</summary>
    private const string Beside = "";

    /// <summary>One that the server has for its own news.</summary>
    private string PictureAddress => $"{Server.Address}mode_pairs.jpg";

    protected override void Play()
    {
        // Comes before the start, so that the event is already announced when the player first
        // reaches the main screen.
        AnnounceAnEvent();
        StartAsNewPlayer();
        SkipGuide();
        LookAtTheEvent();
        // The four are queued in the order in which they are looked at below; whoever adds one has
        // to add its See at the same place.
        Server.Do(world =>
        {
            var profile = world.Accounts[1].Profile;
            world.Popups.Add(profile, "victories box", 3);
            world.Popups.Add(profile, "cooperative end", 1);
            world.Popups.Add(profile, "cooperative prize", new { Place = 2, Gold = 30, Tokens = 6 });
            world.Popups.Add(profile, "war turn", new { Turn = 3, Attacker = 1, Owner = 1, Confederation = 300, Resistance = 100 });
        });
        See("track", "gift_box_track", "Claim");
        See("contest", "skirmish_end", Beside);
        See("prize", "custom_reward", Beside);
        See("turn", "turn_bonus", Beside);
        // This one doesn't pass through the server: the message is made here and given to its
        // window.
        MainUI.Screen.TournamentPrizeNotification.Show(new TournamentPrizeNotification { Name = 17101, LeagueId = 1, Position = 0, Gold = 40, Points = 120 });
        See("tournament", "tournament_prize", Beside);
        OfferABox();
        ShowPictures();
        ShowAllElements();
        Picture("badges");
        Click("offer1");
        WaitForText("More");
        // The first time the news is closed with Escape, and the offer must still be there to open
        // it again. The second time "More" leads on to the contest's news, and "Compete" from
        // there to the cooperative page.
        Key(KeyCode.Escape);
        WaitUntilGone("universal_window");
        Click("offer1");
        See("news", "universal_window", "More");
        See("contest-news", "universal_window", "Compete");
        WaitForText("Cooperative");
    }

    private void AnnounceAnEvent()
    {
        // The server's clock is asked, since the server judges the times. The event begins 6 hours
        // from now and ends after 30, so it lasts a day, and the letter itself counts from now.
        var now = Server.Ask(_ => World.Now);
        Server.Write("letters.json", $$"""
            [{ "Id": 1, "Title": "A weekend for two", "Text": "Bring a friend: all cooperative battles of this weekend count twice.", "Picture": "{{PictureAddress}}",
               "From": "{{now:yyyy-MM-ddTHH:mm:ssZ}}", "Begins": "{{now.AddHours(6):yyyy-MM-ddTHH:mm:ssZ}}", "Until": "{{now.AddHours(30):yyyy-MM-ddTHH:mm:ssZ}}" }]
            """);
    }

    private void LookAtTheEvent()
    {
        Click("badges/event");
        See("event", "picture_window", "Continue");
        Click("tabCentre");
        ClickText("Event");
        WaitForText("Bring a friend");
        // The text is there before the picture, which has to be fetched from its address first.
        WaitUntil("the picture has come", () => IsShown("event/picture"));
        // Some time has passed since the file was written, so less than 6 hours are left, and 5
        // whole ones are shown.
        Expect(Shows("Begins in 5h"), "the event is announced ahead");
        PictureAtAllSizes("event-page", "Panel_activity_enter");
        Click("BtnHome");
        Click("tabMail");
        ClickText("A weekend for two");
        WaitForText("Bring a friend");
        Click("mail_detail/buttonClose");
        WaitUntilGone("mail_detail");
        // The letter has just been read, which would otherwise let it be deleted; MailWalk sees
        // that button for mails that have been read.
        Expect(!Shows("Delete read"), "its letter stays as long as the event needs it");
        Click("BtnHome");
    }

    /// <summary>Scripts can offer a box, and open it then.</summary>
    private void OfferABox()
    {
        var prize = new LotteryItem { GiveG = 25, Icon = "ico_gold" };
        MainUI.Screen.GiftBoxAdsWindow.Show(new GiftBoxAdsMessage { Item = prize, Color = GiftBoxAdsMessage.COLOR_PVP, Str1 = "A box for you", Str2 = "It opens for whoever waits a moment." });
        WaitForText("No, thanks");
        Pass(1);
        Picture("offered");
        // Acts on the window that Show has filled above, so it can't come first; the box then
        // opens in a window of its own.
        LuaManager.Instance.SafeDoString("ClientMainContext.Screen.GiftBoxAdsWindow:ShowAfter()");
        See("opened", "gift_box_message", "Claim");
    }

    /// <summary>The picture of such a window lies where the server says.</summary>
    private void ShowPictures()
    {
        MainUI.Screen.UniversalWindow.Show(new UniversalWindow
        {
            wId = 1,
            Width = 800,
            Height = 540,
            CloseByTapBeside = true,
            Background = new() { hAlign = UniversalWindow.ALIGN_RIGHT, vAlign = UniversalWindow.ALIGN_CENTER, Url = [PictureAddress] },
            Elements =
            [
                new UWELabel { X = -370, Y = 200, Width = 300, Depth = 1, Font = 24, TextAlign = UniversalWindow.ALIGN_LEFT, Text = "A new region" },
                new UWETimer { X = -370, Y = 140, Depth = 1, Font = 20, Date = Utils.ServerDateTimeNow.AddHours(3) },
                new UWEButton { X = -288, Y = -180, Width = 200, Height = 52, Depth = 1, bType = UWEButton.TYPE_OK, Text = "Close", Action = new UWActionClose() },
            ],
        });
        // The window is shown before its picture has arrived, so the texture is waited for; a
        // picture taken at once could show an empty background.
        WaitUntil("the picture has come", () => Find("universal_window/image").GetComponent<UITexture>()!.MainTexture != null);
        See("picture", "universal_window", "Close");
        MainUI.Screen.CustomRewardWindow.Show(new RewardNotificationMessage
        {
            HeaderStr = "A reward", String1 = "With an icon and a picture", TopIcon = "ico_gold", TopUrl = [PictureAddress], Items = [new() { Icon = "ico_gold", Amount = 20 }],
        });
        // Both an icon and an address are given, and neither may push the other out.
        WaitUntil("both stand side by side", () => IsShown("custom_reward/textureIcon") && IsShown("custom_reward/texture"));
        See("reward-picture", "custom_reward", "Continue");
    }

    private void ShowAllElements()
    {
        // The buy button is to show an old price and a discount, so it needs goods with a
        // promotion. First throws if the shop has none, and the walk then ends here.
        var onSale = ClientMainContext.Goods.Values.SelectMany(goods => goods).First(goods => StoreUtils.TryGetPromoGoods(goods) != null);
        MainUI.Screen.UniversalWindow.Show(new UniversalWindow
        {
            wId = 2,
            Width = 900,
            Height = 500,
            Elements =
            [
                new UWELabel { X = -420, Y = 210, Width = 840, Depth = 1, Font = 24, Text = "Everything at once" },
                new UWEEffect { X = -210, Y = 30, Width = 420, Height = 260, TextColor = new() { TextColorR = 0.1f, TextColorG = 0.3f, TextColorB = 0.4f, TextColorA = 0.5f } },
                new UWELabelScrollable { X = -210, Y = 30, Width = 380, Height = 230, Depth = 1, Font = 18, Text = string.Concat(Enumerable.Repeat("A long story has room here. ", 24)) },
                new UWEReward { X = 210, Y = 60, Width = 400, Height = 110, Rewards = [new() { Icon = "ico_gold", Amount = 20 }, new() { Icon = "ico_$", Amount = 500 }] },
                new UWEButtonSocial { X = 110, Y = -60, Width = 180, Height = 52, bType = UWEButton.TYPE_SOCIAL, Icon = "ico_chat", Action = new UWActionHint { Hint = "Hello" } },
                new UWEButtonBuy { X = 310, Y = -60, bType = UWEButton.TYPE_BUY, ShowOldPrice = true, ShowDiscount = true, Action = new UWActionBuy { Goods = onSale } },
                new UWEButton { X = 310, Y = -190, Width = 200, Height = 52, bType = UWEButton.TYPE_OK, Text = "Close", Action = new UWActionClose() },
            ],
        });
        See("elements", "universal_window", "Close");
    }

    /// <summary>
    /// Waits for the window, lets it settle for 2 seconds, keeps a picture and closes or leaves it:
    /// by the button with the given text, or by a click beside it when Beside is passed. It doesn't
    /// wait for the window to go, so a caller that needs it gone must wait for that itself.
    /// </summary>
    private void See(string picture, string window, string button)
    {
        WaitUntil(window + " is there", () => IsShown(window));
        Pass(2);
        Picture(picture);
        if (button == Beside)
            ClickBeside(window);
        else
            ClickText(button);
    }
}
