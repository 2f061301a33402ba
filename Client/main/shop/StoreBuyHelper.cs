/*
 * Takes a purchase from the click to its result. BuyGoods stores the callback and, for premium,
 * waits for the player's OK; Send then reports the attempt and asks the server. The reply ends in
 * OnAnswer, which runs the callback and adds a line to the info feed, or passes a refusal to
 * Explain; silence ends in OnNoAnswer. The callback lives in one static field, shared by all
 * purchases.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Where a purchase began.</summary>
public enum BuyGoodsInitiator { Store, UniversalTab, UniversalWindow }

/// <summary>The one way to buy something: asks before premium, sends the price that the player has seen, and tells what came of it.</summary>
public static class StoreBuyHelper
{
    private const int PremiumText = 800, FailedText = 1875, PriceChangedText = 1914, NoCreditsText = 810, NoGoldText = 100012;

    /// <summary>
    /// The callback of the latest BuyGoods call; each new call overwrites it, even with null.
    /// </summary>
    private static Action? m_action;

    /// <param name="action">Called when the goods have been bought.</param>
    public static void BuyGoods(Goods goods, sbyte count, BuyGoodsInitiator initiator, Action? action = null)
    {
        m_action = action;
        // Goods.Type and StoreCategories share their numbers, hence the cast here and in OnAnswer.
        if (goods.Type != (int)StoreCategories.Premium)
        {
            Send(goods, count, initiator);
            return;
        }
        // The question names the price for the whole count. Any result but Ok ends the purchase
        // here, with nothing sent.
        MainUI.Screen.DialogWindow.Show(
            Texts.Format(PremiumText, StoreUtils.GetGoodsActualPrice(goods, count).Value), GUIDialogWindowButtons.OkCancel,
            FeedbackNotificatorHelper.VibroWarning,
            answer =>
            {
                if (answer.Result == GUIDialogWindowResult.Ok)
                    Send(goods, count, initiator);
            });
    }

    private static void Send(Goods goods, sbyte count, BuyGoodsInitiator initiator)
    {
        // The price is asked for a count of 1 whatever the player buys; the count itself travels
        // in Amount.
        var price = StoreUtils.GetGoodsActualPrice(goods, 1);
        // Fills just the field of the currency that the goods cost: a gold price of "50" gives
        // Gold 50, Credits 0 and an empty Real. Gold and credit prices must be whole numbers, or
        // int.Parse throws.
        int Cost(CurrencyType currency) => price.Type == currency ? int.Parse(price.Value) : 0;
        var request = new BuyGoodsRequest
        {
            Goods = goods,
            Amount = count,
            Gold = Cost(CurrencyType.Gold),
            Credits = Cost(CurrencyType.Credits),
            Real = price.Type == CurrencyType.Real ? price.Value : "",
        };
        // Sent before the server has answered, so the event counts attempts, not completed
        // purchases.
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.Buy, new ClientEventPairList
        {
            { CEParamNameI.GoodsId, goods.Id }, { CEParamNameI.Amount, count }, { CEParamNameI.Credits, request.Credits }, { CEParamNameI.Gold, request.Gold },
            { CEParamNameS.Real, request.Real }, { CEParamNameS.Initiator, initiator },
        });
        MainUI.Ask<BuyGoodsAnswer>(request, MessageWaiterOptions.ShowWaitingWindow, OnAnswer, OnNoAnswer);
    }

    private static void OnAnswer(BuyGoodsAnswer answer)
    {
        // A refusal doesn't run the callback, since nothing was bought.
        if (!answer.Confirm)
        {
            Explain(answer);
            return;
        }
        m_action.SCSafeInvoke();
        m_action = null;
        var name = ClientMainContext.LocalizationContext.GetLocalizedGoods(answer.Goods).Name;
        (int TextId, string Argument)? line = (StoreCategories)answer.Goods.Type switch
        {
            StoreCategories.Cash => (874, StoreUtils.GetGoodsMessage(answer.Goods)),
            StoreCategories.Boosts => (872, $"{name} × {answer.Amount}"),
            StoreCategories.Troops => (873, name),
            StoreCategories.Packs => (884, name),
            StoreCategories.Premium => (891, name),
            StoreCategories.Avatars => (882, ""),
            _ => null,
        };
        // The pattern doesn't match null, so goods of a category without a text above add nothing
        // to the feed.
        if (line is var (textId, argument))
            MainUI.Screen.CommonInfoWindow.InfoFeed.AddMessageFmt(
                textId, InfoFeedIconNames.Store, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, argument);
    }

    private static void Explain(BuyGoodsAnswer answer)
    {
        switch (answer.Status)
        {
            case BuyGoodsAnswer.STATUS_NOT_ENOUGH_MONEY:
                // The goods' own gold cost decides which currency is said to be missing. However
                // the dialog is closed, the player is led to the page that sells money.
                MainUI.Screen.DialogWindow.Show(
                    Texts.Get(answer.Goods.CostGold > 0 ? NoGoldText : NoCreditsText), GUIDialogWindowButtons.Ok, null,
                    _ => GUIMainWindowHelper.SelectMainMenu("shop;cash"));
                break;
            case BuyGoodsAnswer.STATUS_STRANGE_REQUEST_DATA:
                Log(answer);
                MainUI.Warn(Texts.Get(PriceChangedText));
                // The server didn't accept the data that was sent, so the sales are requested anew
                // after the player has been told that the price changed.
                MainUI.Send(new SaleUpdateRequest());
                break;
            case BuyGoodsAnswer.STATUS_MATCHED_TO_BATTLE:
                // The player gets no message in this case; it is just logged.
                SCDebug.Warning("BuyGoodsAnswer received while matched to battle");
                break;
            default:
                Log(answer);
                MainUI.Fail(DebugUtils.FormatDebugInfo(FailedText, ExplanatoryDebugInfo.NotConfirmedMessage(EDIPInputStyle.ErrorOnly, answer)));
                break;
        }
    }

    private static void OnNoAnswer()
    {
        // Dropped uncalled, as nothing confirms that the goods were bought.
        m_action = null;
        MainUI.Fail(DebugUtils.FormatDebugInfo(
            FailedText, ExplanatoryDebugInfo.CSExpectedServerMessageWasNotReceived(EDIPInputStyle.ErrorOnly, typeof(BuyGoodsAnswer))));
    }

    private static void Log(BuyGoodsAnswer answer) => SCDebug.Error("Can't buy goods", new ClientEventPairList
    {
        { CEParamNameS.Status, DebugMessageHelper.ConfirmationStatusToString(answer) }, { CEParamNameS.Goods, EntityUtils.ToStringEntityId(answer.Goods) },
    });
}
