using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.serialization;

namespace com.stonecrow.vyr.client.utils;

/// <summary>The player's numbered groups of units in a battle, as they were at one tick.</summary>
public class BattleGroupsInfo
{
    public const int GroupCount = 4;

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
            BattleId = 0;
        }
    }

    public BattleGroupsInfo(int battleId, int tick)
    {
        BattleId = battleId;
        Tick = tick;
    }

    public int BattleId { get; }

    public int Tick { get; }

    public bool IsEmpty => m_groupsInfoValues.All(group => group.Count == 0);

    /// <summary>The ids of the units, in their order. The first group has the index 0.</summary>
    public List<int> this[int groupIndex] => m_groupsInfoValues[groupIndex];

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
