namespace LocalServer.Chats;

/// <summary>What has been written in one place lately, oldest first.</summary>
internal sealed class StoredTalk : StoredRecord
{
    /// <summary>A channel, or the two who talk.</summary>
    public required string Name { get; init; }

    public List<StoredPost> Posts { get; init; } = [];
}

/// <summary>Sender and receiver are profiles; 0 is the server itself, or nobody in particular.</summary>
internal sealed record StoredPost(int Id, DateTime Date, int Sender, int Receiver, string Text)
{
    public bool IsRead { get; set; }

    /// <summary>Profiles that have complained of it.</summary>
    public List<int> Complaints { get; init; } = [];
}

/// <summary>Posts as a client gets them: newest first.</summary>
internal sealed record Page<TPost>(List<TPost> Posts, bool IsFinished);

/// <summary>Keeps all that is written. Posts have one row of numbers, since clients know them by number alone.</summary>
internal sealed class Talks(World world)
{
    public const int PageLength = 30;
    private const int Kept = 200;

    private readonly Table<StoredTalk> talks = world.Store.Open<StoredTalk>("talks", isVital: false);

    /// <summary>For reading only.</summary>
    public IEnumerable<StoredTalk> All => talks.All;

    public StoredTalk? Find(string name) => talks.Find(talk => talk.Name == name);

    /// <summary>Files of accounts can be taken away: what nobody has written any more is left out.</summary>
    public IEnumerable<StoredPost> PostsIn(string name) => Find(name)?.Posts.Where(post => post.Sender == 0 || world.FindProfile(post.Sender) != null) ?? [];

    public StoredPost Add(string name, int sender, int receiver, string text)
    {
        var talk = Find(name) ?? talks.Add(new StoredTalk { Id = world.Store.NextId("talk"), Name = name });
        var post = new StoredPost(world.Store.NextId("post"), World.Now, sender, receiver, text);
        talk.Posts.Add(post);
        talk.Posts.RemoveRange(0, Math.Max(talk.Posts.Count - Kept, 0));
        return post;
    }

    /// <param name="before">Only posts with lower numbers.</param>
    public Page<TPost> Read<TPost>(string name, long before, Func<StoredPost, TPost> describe, Func<StoredPost, bool>? isWanted = null)
    {
        var posts = PostsIn(name).Where(post => post.Id < before && isWanted?.Invoke(post) != false).Reverse().ToList();
        return new([.. posts.Take(PageLength).Select(describe)], posts.Count <= PageLength);
    }
}
