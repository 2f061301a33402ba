/*
 * Saves the player's unit groups to the preferences as Base64 text and restores them. While
 * subscribed, the serializer answers a saved or cleared group by taking a fresh snapshot of the
 * current battle and storing it. GetGroupsInfo turns the text back into a record, whose BattleId
 * and Tick tell which battle and moment it belongs to. The record holds ids, not units, so
 * GetValidUnitsForGroup looks them up in the running battle and leaves out the missing and the
 * dead.
 */
using com.stonecrow.serialization;

namespace com.stonecrow.vyr.client.utils;

/// <summary>The player's numbered groups of units in a battle, as they were at one tick.</summary>
public class BattleGroupsInfo
{
    public const int GroupCount = 4;

    /// <summary>
    /// One list per group, as many as GroupCount. The stored text doesn't say how many groups it
    /// has, so another number here makes older texts unreadable or misread.
    /// </summary>
    private readonly List<int>[] m_groupsInfoValues = [[], [], [], []];

    public BattleGroupsInfo()
    {
    }

    /// <summary>Reads the stored form. An unreadable text gives an empty record.</summary>
    public BattleGroupsInfo(string stringFromPrefs)
    {
        try
        {
            var bytes = Convert.FromBase64String(stringFromPrefs);
            var buffer = new ClientByteBuffer(bytes, bytes.Length);
            // For units 7 and 9 in the first group and none elsewhere the values are 2, 7, 9, 0,
            // 0, 0, then the battle's id and the tick. SerializeToString writes the same order.
            foreach (var group in m_groupsInfoValues)
                for (int count = SimpleDeserializer.deserializeShort(buffer); count > 0; count--)
                    group.Add(SimpleDeserializer.deserializeInt(buffer));
            BattleId = SimpleDeserializer.deserializeInt(buffer);
            Tick = SimpleDeserializer.deserializeInt(buffer);
        }
        catch (Exception error)
        {
            SCDebug.Warning("Can not load BattleGroupsInfo from string", error);
            foreach (var group in m_groupsInfoValues)
                group.Clear();
            // Tick needs no reset: it is read last, so after any failure it is still 0.
            BattleId = 0;
        }
    }

    public BattleGroupsInfo(int battleId, int tick)
    {
        BattleId = battleId;
        Tick = tick;
    }

    public int BattleId { get; private set; }

    public int Tick { get; private set; }

    public bool IsEmpty => m_groupsInfoValues.All(group => group.Count == 0);

    /// <summary>The ids of the units, in their order. The first group has the index 0.</summary>
    public List<int> this[int groupIndex] => m_groupsInfoValues[groupIndex];

    public void InitializeFromBattle()
    {
        for (var index = 0; index < GroupCount; index++)
            m_groupsInfoValues[index] = [.. ClientBattleContext.Selection.GetGroup(index + 1).Units.Select(unit => unit.Id)];
        (BattleId, Tick) = (ClientBattleContext.BattleId, ClientBattleContext.CurrentTick);
    }

    /// <summary>Those that still live.</summary>
    public List<ClientUnit> GetValidUnitsForGroup(int groupIndex) =>
        [.. this[groupIndex].Select(ClientBattleContext.Units.GetValueOrNull).OfType<ClientUnit>().Where(unit => !unit.IsDead)];

    public string SerializeToString()
    {
        var buffer = new ClientExpandableByteBuffer(64, int.MaxValue);
        foreach (var group in m_groupsInfoValues)
        {
            SimpleSerializer.serializeShort(group.Count, buffer);
            foreach (var id in group)
                SimpleSerializer.serializeInt(id, buffer);
        }
        SimpleSerializer.serializeInt(BattleId, buffer);
        SimpleSerializer.serializeInt(Tick, buffer);
        return Convert.ToBase64String(buffer.GetBuffer(), 0, buffer.Length);
    }
}

/// <summary>Stores the groups at every change, so that a player who comes back to the battle finds them again.</summary>
public static class BattleGroupsInfoSerializer
{
    /// <summary>
    /// Remembered so that Unsubscribe reaches the selection that was subscribed, even if the
    /// context holds another by then.
    /// </summary>
    private static UnitSelection? m_subscribed;

    private static string Key => ClientConfiguration.Instance.PrefKeys.BattleGroupsInfo;

    public static void Subscribe()
    {
        m_subscribed = ClientBattleContext.Selection;
        m_subscribed.OnGroupUnitsSaved += SaveGroupsInfo;
        m_subscribed.OnGroupUnitsCleared += SaveGroupsInfo;
    }

    public static void Unsubscribe()
    {
        if (m_subscribed == null)
            return;
        m_subscribed.OnGroupUnitsSaved -= SaveGroupsInfo;
        m_subscribed.OnGroupUnitsCleared -= SaveGroupsInfo;
        m_subscribed = null;
    }

    /// <summary>
    /// A missing or empty text gives an empty record at once, without the warning that a failed
    /// read would log.
    /// </summary>
    public static BattleGroupsInfo GetGroupsInfo() => Preferences.GetString(Key) is { Length: > 0 } text ? new(text) : new();

    private static void SaveGroupsInfo(int groupIndex)
    {
        // The index of the changed group isn't needed, since all groups are stored together.
        var groups = new BattleGroupsInfo();
        groups.InitializeFromBattle();
        // With no units left the key is removed, and the next read gives a record with BattleId 0.
        if (groups.IsEmpty)
            Preferences.Delete(Key);
        else
            Preferences.SetString(Key, groups.SerializeToString());
        Preferences.Save();
    }
}
