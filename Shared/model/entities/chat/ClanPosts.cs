namespace com.stonecrow.vyr.entities.chat;

/// <summary>A page of clan posts.</summary>
public class ClanPosts
{
    public List<ClanChatPost> Posts { get; set; }

    /// <summary>No older posts remain.</summary>
    public bool Finish { get; set; }
}
