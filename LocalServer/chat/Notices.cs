namespace LocalServer.Chats;

/// <summary>What has happened on the server: the newest thirty lines, for everybody to read.</summary>
internal sealed class Notices(World world)
{
    private const int Kept = 30, TheOne = 1;

    private readonly Table<Record> table = world.Store.Open<Record>("notices", isVital: false);

    public void Register(Requests requests) => requests.Command("GET_SYSTEM_MESSAGE", (_, _) => new JsonObject
    {
        ["infos"] = new JsonArray([.. (table.Find(TheOne)?.Lines ?? []).Select(line => (JsonNode)new JsonObject
        {
            ["time"] = new DateTimeOffset(line.Date).ToUnixTimeSeconds().ToString(),
            ["content"] = line.Text,
        })]),
    });

    /// <param name="words">What stands in the text; texts of their own begin with "#".</param>
    public void Add(int textId, params string[] words)
    {
        string text = $"{{#{textId}{string.Concat(words.Select(word => $"<{word.Replace('<', '(').Replace('>', ')')}>"))}}}";
        var record = table.Find(TheOne) ?? table.Add(new Record { Id = TheOne });
        record.Lines.Insert(0, new(World.Now, text));
        record.Lines.RemoveRange(Math.Min(Kept, record.Lines.Count), Math.Max(record.Lines.Count - Kept, 0));
        foreach (var player in world.Players.Where(player => player.IsAtMainScreen))
            player.Push("SEND_NOTICE", new JsonObject { ["content"] = text });
    }

    internal sealed record Line(DateTime Date, string Text);

    internal sealed class Record : StoredRecord
    {
        /// <summary>The newest first.</summary>
        public List<Line> Lines { get; init; } = [];
    }
}
