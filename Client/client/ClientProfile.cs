/*
 * Wraps one Profile and works on it in place, so a change made here shows in the wrapped object
 * and the other way round. The constructor fills in missing stocks, so adding and deleting can
 * rely on both dictionaries. Additions sum the counts by type, while deletions write their
 * remainder through Store, which drops a type once nothing is left of it.
 */
namespace com.stonecrow.vyr.client.entities;

/// <summary>The player's own profile and his stocks, kept in step with what the server reports.</summary>
public class ClientProfile
{
    public ClientProfile(Profile profile)
    {
        Profile = profile;
        // Only a missing stock is replaced; one that came with the profile stays the same object.
        profile.Boosts ??= [];
        profile.Troops ??= [];
    }

    public Profile Profile { get; }

    public string Name => Profile.Name;

    public Fraction Fraction => Profile.Fraction;

    public int Credits
    {
        get => Profile.Credits;
        set => Profile.Credits = value;
    }

    public string FormatCredits => Utils.FormatMoney(Credits);

    public int ClanGold
    {
        get => Profile.ClanGold;
        set => Profile.ClanGold = value;
    }

    public List<UpgradeLevel> CompletedUpgrades => Profile.Upgrades;

    public OrderedDictionary<TroopType, int> Troops => Profile.Troops;

    public OrderedDictionary<BoostType, int> Boosts => Profile.Boosts;

    public void AddBoosts(IEnumerable<KeyValuePair<BoostType, int>> boosts) => Add(Boosts, boosts);

    public void AddTroops(IEnumerable<KeyValuePair<TroopType, int>> troops) => Add(Troops, troops);

    public void DeleteBoosts(IEnumerable<Boost> boosts)
    {
        foreach (var boost in boosts)
        {
            if (Boosts.TryGetValue(boost.Type, out var available))
                Store(Boosts, boost.Type, available - boost.Count);
            else
                LogTooMany("boosts", boost.Count, 0);
        }
    }

    public void DeleteTroops(IEnumerable<Troop> troops)
    {
        foreach (var troop in troops)
        {
            // An unknown type leaves available at 0, which is the number the log then shows.
            var isKnown = Troops.TryGetValue(troop.Type, out var available);
            if (!isKnown || troop.Count > available)
                LogTooMany("troops", troop.Count, available);
            // Deleting 5 with 3 in stock is logged but still carried out: Store gets -2 and
            // removes the type.
            if (isKnown)
                Store(Troops, troop.Type, available - troop.Count);
        }
    }

    public override string ToString() => Profile.ToString();

    private static void Add<T>(OrderedDictionary<T, int> stock, IEnumerable<KeyValuePair<T, int>> items)
        where T : Entity
    {
        // A type that isn't in stock yet counts from 0. The sum is written directly and not
        // through Store, so a sum of 0 stays as an entry.
        foreach (var (type, count) in items)
            stock[type] = stock.GetValueOrDefault(type) + count;
    }

    private static void Store<T>(OrderedDictionary<T, int> stock, T type, int count)
        where T : Entity
    {
        if (count > 0)
            stock[type] = count;
        else
            stock.Remove(type);
    }

    /// <summary>
    /// The second text leaves the numbers out, so it reads the same for each kind of stock whatever
    /// the counts.
    /// </summary>
    private static void LogTooMany(string what, int deleted, int available) => SCDebug.Error(
        "Deleted more of " + what + " than available (deleted=" + deleted + ", available=" + available + ")",
        "Deleted more of " + what + " than available");
}
