/*
 * Announces a new profile rank with its gold, credit and token amounts, a win ratio and a flag for
 * doubling by ads.
 */
namespace com.stonecrow.vyr.messages.levels;

[TextFields]
public partial class NextProfileRankNotification : OutgoingMessage
{
    public NextProfileRankNotification()
    {
    }

    /// <summary>
    /// Four integers in a row come first, so swapped arguments still compile; the order is gold,
    /// credits, tokens, winratio.
    /// </summary>
    public NextProfileRankNotification(int gold, int credits, int tokens, int winratio, bool doubleForAds, string giveRewards)
    {
        Gold = gold;
        Credits = credits;
        Tokens = tokens;
        Winratio = winratio;
        DoubleForAds = doubleForAds;
        GiveRewards = giveRewards;
    }

    public override int Type => MessageTypes.PROFILE_RANK_NOTIFICATION;

    public int Gold { get; set; }
    public int Credits { get; set; }
    public int Tokens { get; set; }
    public int Winratio { get; set; }
    public bool DoubleForAds { get; set; }
    public string GiveRewards { get; set; }
}
