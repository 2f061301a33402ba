/*
 * Loads the game's dictionaries and the texts and makes them available to the rest of the client.
 * The base loader calls DoResourceLoaded with the finished object; CSAbstractDictionaryReceiver
 * then lets the subclass distribute the tables through Apply and stores the dictionary in the
 * AuthorizationCache. The subclasses cover the battle tables, the shared tables and those of the
 * player's faction. CSMainLocalization stands beside them: it uses the same kind of loader but
 * keeps its result through the Localization object.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Loads one dictionary, from the cache if it hasn't changed, and spreads its tables over the contexts.</summary>
public abstract class CSAbstractDictionaryReceiver<T>(
    ResourceInfo resource, ResourceCategory category, AuthorizationCache cache, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractSerializableResourceLoader<T>(resource, category, onCompleted, onFailed)
    where T : class, StoneCrowSerializable
{
    /// <summary>
    /// Called once the dictionary is loaded and before it is cached. An override has no way to
    /// return an error, so it must cope with the content or throw.
    /// </summary>
    protected abstract void Apply(T dictionary);

    /// <summary>
    /// A pause during loading logs the player out with the reason Pause.
    /// </summary>
    protected override void OnApplicationPauseEvent() => NetworkConnector.SendMessageLogoutRequest(LogoutReason.Pause);

    protected override ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, T dictionary)
    {
        // Applied first, so a dictionary on which Apply throws doesn't get into the cache.
        Apply(dictionary);
        cache.SerializeDictionary(dictionary, ResourceInfo);
        return ConnectorStateErrors.Success;
    }
}

public class CSMainBattleBaseDictionaryReceiver(ResourceInfo resource, AuthorizationCache cache, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractDictionaryReceiver<BattleBaseDictionary>(resource, ResourceCategory.BattleBaseDictionary, cache, onCompleted, onFailed)
{
    protected override void Apply(BattleBaseDictionary dictionary)
    {
        // Faction ids count from 1 and the list from 0, so id 1 takes entry 0. This relies on the
        // list being ordered by id without gaps; an id of 0 or one beyond the list throws.
        var own = dictionary.Fractions[CSMainLogonManager.GetFractionId() - 1];
        // Splits the types in two: whatever isn't the player's own faction goes to the
        // OtherFraction list, so no type is lost or listed twice. The buildings below are split
        // the same way.
        ClientMainContext.UnitPrototypes = dictionary.UnitTypes.FindAll(type => type.Fraction == own);
        ClientMainContext.OtherFractionUnitPrototypes = dictionary.UnitTypes.FindAll(type => type.Fraction != own);
        ClientMainContext.BuildingPrototypes = dictionary.BuildingTypes.FindAll(type => type.Fraction == own);
        ClientMainContext.OtherFractionBuildingPrototypes = dictionary.BuildingTypes.FindAll(type => type.Fraction != own);
        ClientMainContext.MinePrototypes = dictionary.MineTypes;
        ClientMainContext.Fractions = dictionary.Fractions;
        // Keyed by id for direct lookup, whereas the tables above stay lists.
        ClientContext.Boosts = EntityUtils.ListEntityToDictionaryAtKeyId(dictionary.Boosts);
    }
}

public class CSMainSharedBaseDictionaryReceiver(ResourceInfo resource, AuthorizationCache cache, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractDictionaryReceiver<SharedBaseDictionary>(resource, ResourceCategory.SharedBaseDictionary, cache, onCompleted, onFailed)
{
    protected override void Apply(SharedBaseDictionary dictionary)
    {
        ClientContext.Persons = EntityUtils.ListEntityToDictionaryAtKeyId(dictionary.Persons);
        ClientContext.Levels = EntityUtils.ListEntityToDictionaryAtKeyId(dictionary.Levels);
        ClientMainContext.Missions = dictionary.Missions;
        ClientMainContext.Countries = dictionary.Countries;
        ClientMainContext.Ranks = dictionary.ProfileRanks;
        ClientMainContext.Achievements = EntityUtils.ListEntityToDictionaryAtKeyId(dictionary.Achievements);
        ClientMainContext.SkillPointTypes = dictionary.SkillPoints;
        // These are the goods that don't depend on the faction. The faction's own ones come in
        // through AddGoods in CSMainBaseDictionaryReceiver.
        ClientMainContext.SetGoods(dictionary.Goods);
        ClientMainContext.Crates = new(dictionary.Crates);
    }
}

/// <summary>What belongs to the player's faction alone.</summary>
public class CSMainBaseDictionaryReceiver(ResourceInfo resource, AuthorizationCache cache, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractDictionaryReceiver<BaseDictionary>(resource, ResourceCategory.BaseDictionary, cache, onCompleted, onFailed)
{
    protected override void Apply(BaseDictionary dictionary)
    {
        ClientMainContext.AddGoods(dictionary.FractionGoods);
        ClientMainContext.UpgradeLevels = dictionary.UpgradeLevels;
        // TalentUtils gets the same levels as ClientMainContext, so the two have to be updated
        // together.
        TalentUtils.UpdateLevelInfo(dictionary.UpgradeLevels);
        TalentUtils.UpdateTalResMeta(dictionary.TalentRes);
        ClientMainContext.Episodes = dictionary.Episodes;
    }
}

/// <summary>Installs the texts of the account's language and remembers them for the next start.</summary>
public class CSMainLocalization(VyrLocale locale, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractSerializableResourceLoader<LocalizationDictionary>(locale.Resource, ResourceCategory.LocalizationDictionary, onCompleted, onFailed)
{
    protected override void OnApplicationPauseEvent() => NetworkConnector.SendMessageLogoutRequest(LogoutReason.Pause);

    protected override ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, LocalizationDictionary dictionary)
    {
        // Returns before anything is installed, so the language in use stays as it is and the
        // loader gets BadResource.
        if (dictionary.Text == null)
        {
            SCDebug.Error("Bad localization resource: dictionary is null");
            return ConnectorStateErrors.BadResource;
        }
        // The locale is set before SavePrefs, which takes no argument and so can save just what
        // Localization holds by then.
        ClientContext.Localization.SetCurrentLocale(locale, dictionary.Text, result.Source);
        ClientContext.Localization.SavePrefs();
        return ConnectorStateErrors.Success;
    }
}
