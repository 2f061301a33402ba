/*
 * Compares records by id, writes them as short texts, reduces type ids to their kind and applies
 * property changes sent by name. The comparisons differ in what they check: the null-tolerant ones
 * look at references first, and only the one for plain entities looks at the classes too.
 * ChangeEntityProcessor checks its input and hands each pair to ChangeProperty, which finds the
 * property by reflection.
 */
using System.Globalization;
using System.Reflection;

namespace com.stonecrow.vyr.client.entities;

/// <summary>
/// Small operations on records with an id. The ids of a side's own types carry the side in their
/// millions, and the last two digits tell the kind whatever the faction.
/// </summary>
public static class EntityUtils
{
    private const int KindsPerFaction = 100;

    /// <summary>Whether both stand for the same thing, as copies of one record do.</summary>
    public static bool EntityEquals(Entity? a, Entity? b)
    {
        // This also settles the case of two nulls, which count as equal.
        if (ReferenceEquals(a, b))
            return true;
        // Ids count only between related classes: one object's class must be the other's or a base
        // of it. Two unrelated classes that share id 7 are different things.
        return a != null && b != null && a.Id == b.Id && (a.GetType().IsInstanceOfType(b) || b.GetType().IsInstanceOfType(a));
    }

    /// <summary>
    /// The classes aren't compared here, as T is taken to separate them. Arguments declared as
    /// plain Entity go to the other overload, which does compare them.
    /// </summary>
    public static bool EntityEquals<T>(T? a, T? b)
        where T : Entity =>
        ReferenceEquals(a, b) || (a != null && b != null && a.Id == b.Id);

    /// <summary>
    /// Neither argument may be null.
    /// </summary>
    public static bool EntityEqualsFast(Entity a, Entity b) => a.Id == b.Id;

    public static bool IsActiveProfile(PublicProfile profile) => EntityEqualsFast(profile, ClientContext.ActiveProfile!.Profile);

    public static string ToStringProfileNullable(PublicProfile? profile) =>
        profile == null ? "null" : profile.Name + " (" + profile.Id + ")";

    public static string ToStringEntity(Entity? entity) => entity == null ? "null" : entity.GetType().Name + "(" + entity.Id + ")";

    public static string ToStringEntityId(Entity? entity) => entity == null ? "null" : entity.Id.ToString();

    public static int ToEntityIdNullable(Entity? entity, int substitute) => entity?.Id ?? substitute;

    public static string EntityIdFmt(string text, Entity? entity) => text;

    public static int NormalizePrototypeId(int id) => id % Battle.TYPE_ID_DIAP;

    /// <summary>
    /// A remainder of 2315 from the first step gives kind 15.
    /// </summary>
    public static int NormalizeFactlessPrototypeId(int id) => NormalizePrototypeId(id) % KindsPerFaction;

    public static Dictionary<int, T> ListEntityToDictionaryAtKeyId<T>(ICollection<T> entities)
        where T : Entity
    {
        var result = new Dictionary<int, T>(entities.Count);
        // Add throws on a second entity with the same id, so ids must be unique in the collection.
        foreach (var entity in entities)
            result.Add(entity.Id, entity);
        return result;
    }

    /// <summary>Sets the properties that the server names. What doesn't fit is logged and left out.</summary>
    public static void ChangeEntityProcessor(ChangeEntity? changeEntity)
    {
        // The checks run from the outside in, because the last message already reads the entity's
        // id.
        if (changeEntity == null)
            SCDebug.Error("ChangeEntityProcessor::changeEntity is null");
        else if (changeEntity.Entity == null)
            SCDebug.Error("ChangeEntityProcessor::changeEntity.Entity is null");
        else if (changeEntity.ValuesMap == null)
            SCDebug.Error("ChangeEntityProcessor::changeEntity.ValuesMap is null (entity.Id=" + changeEntity.Entity.Id + ")");
        else
            foreach (var (name, value) in changeEntity.ValuesMap)
                ChangeProperty(changeEntity.Entity, name, value);
    }

    private static void ChangeProperty(Entity entity, string name, int value)
    {
        // The name has to match exactly, including upper and lower case, so renaming a public
        // property of an entity cuts it off from these changes without an error from the compiler.
        var property = entity.GetType().GetProperty(name, BindingFlags.Public | BindingFlags.Instance);
        if (property is not { CanWrite: true })
        {
            SCDebug.Error(
                "ChangeEntity::Unknown property (entityClass='" + entity.GetType().Name + "', propertyName='" + name + "', propertyValue='" + value + "')",
                "ChangeEntity::Unknown property");
            return;
        }
        try
        {
            // Convert.ChangeType can't turn an int into an enum, hence the separate way. For other
            // types it converts by value: 1 becomes true for a bool, while 300 overflows a byte
            // and ends in the catch.
            property.SetValue(entity, property.PropertyType.IsEnum
                ? Enum.ToObject(property.PropertyType, value)
                : Convert.ChangeType(value, property.PropertyType, CultureInfo.InvariantCulture));
        }
        catch (Exception error)
        {
            // Catching here, for one property, lets the loop in ChangeEntityProcessor go on with
            // the rest of the map.
            SCDebug.Exception("ChangeEntity::Exception while changing type of property value", error);
        }
    }
}
