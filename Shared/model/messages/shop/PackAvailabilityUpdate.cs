/*
 * Reports which of three packs are available and which are purchased, plus purchased pack ids and
 * expiry dates.
 */
namespace com.stonecrow.vyr.messages;

public partial class PackAvailabilityUpdate : OutgoingMessage
{
    public PackAvailabilityUpdate()
    {
    }

    /// <summary>
    /// Six bools in a row, so a swapped pair still compiles: the three availability flags come
    /// first, then the three purchase flags. Named arguments make calls easier to check.
    /// </summary>
    public PackAvailabilityUpdate(bool firstPackAvailable, bool secondPackAvailable, bool thirdPackAvailable,
        bool firstPackPurchased, bool secondPackPurchased, bool thirdPackPurchased)
    {
        FirstPackAvailable = firstPackAvailable;
        SecondPackAvailable = secondPackAvailable;
        ThirdPackAvailable = thirdPackAvailable;
        FirstPackPurchased = firstPackPurchased;
        SecondPackPurchased = secondPackPurchased;
        ThirdPackPurchased = thirdPackPurchased;
    }

    public override int Type => MessageTypes.PACK_AVAILABILITY_UPDATE;

    public bool FirstPackAvailable { get; set; }
    public bool SecondPackAvailable { get; set; }
    public bool ThirdPackAvailable { get; set; }
    public bool FirstPackPurchased { get; set; }
    public bool SecondPackPurchased { get; set; }
    public bool ThirdPackPurchased { get; set; }
    /// <summary>
    /// This and the expiry map are not set by either constructor; they stay null until assigned.
    /// </summary>
    public List<int> PurchasedPacksId { get; set; }
    public OrderedDictionary<int, DateTime> PurchasedPacksExpireDates { get; set; }
}
