/*
 * Server snapshot of three packs, each with separate available and purchased flags, plus purchased
 * pack ids and expiry dates keyed by int. Neither collection is initialized here.
 */
namespace com.stonecrow.vyr.messages;

public partial class PackAvailabilityUpdate : OutgoingMessage
{
    public override int Type => 1242;

    public bool FirstPackAvailable { get; set; }
    public bool FirstPackPurchased { get; set; }
    public OrderedDictionary<int, DateTime> PurchasedPacksExpireDates { get; set; }
    public List<int> PurchasedPacksId { get; set; }
    public bool SecondPackAvailable { get; set; }
    public bool SecondPackPurchased { get; set; }
    public bool ThirdPackAvailable { get; set; }
    public bool ThirdPackPurchased { get; set; }
}
