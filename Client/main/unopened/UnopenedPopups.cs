// Popups of features that aren't open. They show nothing, and answer at once what the server would wait for.
namespace com.stonecrow.vyr.scenes.main;

public sealed partial class MainScreen
{
    public GUIMainTournamentEndNotification TournamentEndNotification { get; } = new();
    public GUIMainTournamentPrizeNotification TournamentPrizeNotification { get; } = new();
    public GUIMainGiftBoxWindow GiftBoxNotificationWindow { get; } = new();
    public UnopenedPopup GiftBoxAdsWindow { get; } = new();
    public UnopenedPopup CustomRewardWindow { get; } = new();
}

public class UnopenedPopup
{
    public void Show(object content) => MainNetworkHelper.AnswerNotification();
}

public sealed class GUIMainTournamentEndNotification : UnopenedPopup;

public sealed class GUIMainTournamentPrizeNotification : UnopenedPopup;

public sealed class GUIMainGiftBoxWindow : UnopenedPopup;
