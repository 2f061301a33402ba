/*
 * Takes the server's store pushes, copies what they carry into the shared sale configuration and
 * the player's data, and then calls Announce. Listen ties each message type to its handler: pack
 * availability and sale state go through OnPacks and OnSale, the rest is dealt with inline.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>New offers, and what the player has bought or won.</summary>
public sealed class StorePushes : Pushes
{
    private static SaleUserConfiguration Sale => ClientMainContext.SaleConfiguration;

    public override void Listen(MessageListeners listeners)
    {
        listeners.Add<PackAvailabilityUpdate>(OnPacks);
        listeners.Add<SaleUpdateAnswer>(OnSale);
        // Adds to the avatar elements already held, whereas the pack and sale handlers overwrite
        // the earlier values.
        listeners.Add<AddAvatarElement>(push =>
        {
            MainUI.Player.AvatarElements.AddRange(push.Values);
            Announce();
        });
        // The content of these three messages is not read here; their arrival alone triggers the
        // announcement.
        listeners.Add<AddBoosts>(_ => Announce());
        listeners.Add<DeleteBoosts>(_ => Announce());
        listeners.Add<PremiumConfigurationUpdate>(_ => Announce());
    }

    private void OnPacks(PackAvailabilityUpdate push)
    {
        (Sale.FirstPackAvailable, Sale.SecondPackAvailable, Sale.ThirdPackAvailable) =
            (push.FirstPackAvailable, push.SecondPackAvailable, push.ThirdPackAvailable);
        (Sale.FirstPackPurchased, Sale.SecondPackPurchased, Sale.ThirdPackPurchased) =
            (push.FirstPackPurchased, push.SecondPackPurchased, push.ThirdPackPurchased);
        (Sale.PurchasedPacksId, Sale.PurchasedPacksExpireDates) = (push.PurchasedPacksId, push.PurchasedPacksExpireDates);
        // Reads the dates assigned just above, so it must stay after them. When the push has no
        // date for this pack, DtPackEnd keeps its earlier value.
        if (Sale.PurchasedPacksExpireDates.TryGetValue(Goods.ID_QUICK_START_PACK, out var end))
            ClientMainContext.UpgradeConfiguration.DtPackEnd = end;
        Announce();
    }

    private void OnSale(SaleUpdateAnswer push)
    {
        (Sale.Sale, Sale.Promo, Sale.NextUpdate) = (push.Sale, push.Promo, push.NextUpdate);
        (Sale.SilentSales, Sale.SilentDates) = (push.SilentSales, push.SilentDates);
        (Sale.Tabs, Sale.UpgradeRushDiscount) = (push.Tabs, push.UpgradeRushDiscount);
        Announce();
    }
}
