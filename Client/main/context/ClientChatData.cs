/*
 * Keeps each private conversation twice: in a list, for counting and showing, and in a map by the
 * partner's profile id, for quick lookup and against duplicates. Initialize fills both, and
 * AddPartition and RemoveParticipant change both together. Code that altered the public list
 * directly would leave the map behind.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>The chats of one session: a private conversation for each partner, the limits, and what is unread.</summary>
public sealed class ClientChatData : IDisposable
{
    private readonly Dictionary<int, ChatProfile> m_privatePartitionsMap = [];

    public List<ChatProfile> PrivatePartitions { get; private set; } = [];
    public ChatLimitations? Limitations { get; private set; }
    public int SupportUnreadCount { get; set; }
    public int NewsUnreadCount { get; set; }
    public int UnreadClanPostsAmount { get; set; }
    public int ParticipantsCount => PrivatePartitions.Count;
    /// <summary>
    /// Counts conversations, not messages: unread numbers of 5, 0 and 2 give 2.
    /// </summary>
    public int UnreadParticipantsCount => PrivatePartitions.Count(static partition => partition.Unread > 0);

    public void Initialize(List<ChatProfile> privateParticipants, ChatLimitations limitations, int unreadSupport, int unreadNews, int unreadClanPosts)
    {
        // The caller's list is taken over, not copied, so later additions, removals and Dispose
        // act on that same list.
        PrivatePartitions = privateParticipants;
        Limitations = limitations;
        SupportUnreadCount = unreadSupport;
        NewsUnreadCount = unreadNews;
        UnreadClanPostsAmount = unreadClanPosts;
        m_privatePartitionsMap.Clear();
        // Of two entries with one id the first gets into the map, while the list keeps both: ids
        // 7, 7, 9 make a count of 3 but two keys.
        foreach (var partition in privateParticipants)
            if (!m_privatePartitionsMap.TryAdd(partition.Profile.Id, partition))
                SCDebug.Error("Duplicated private participant in chat. Id = " + partition.Profile.Id, "Duplicated private participant in chat");
    }

    /// <summary>
    /// True when a conversation with this partner exists, not when there is space for another.
    /// </summary>
    public bool HasRoomForParticipant(PublicProfile participant) => HasRoomForParticipantId(participant.Id, out _);

    public bool HasRoomForParticipantId(int id, out PublicProfile? participant)
    {
        participant = PrivatePartitions.Find(partition => partition.Profile.Id == id)?.Profile;
        return participant != null;
    }

    public ChatProfile? GetPartitionById(int id) => m_privatePartitionsMap.GetValueOrDefault(id);

    /// <summary>False when there is one with that partner already.</summary>
    public bool AddPartition(ChatProfile partition)
    {
        // The map decides before the list is touched, so a duplicate changes neither.
        if (!m_privatePartitionsMap.TryAdd(partition.Profile.Id, partition))
            return false;
        PrivatePartitions.Add(partition);
        return true;
    }

    public void RemoveParticipant(PublicProfile participant)
    {
        if (m_privatePartitionsMap.Remove(participant.Id, out var partition))
            PrivatePartitions.Remove(partition);
    }

    public void Dispose()
    {
        PrivatePartitions.Clear();
        m_privatePartitionsMap.Clear();
        Limitations = null;
    }
}
