using System.Collections.Concurrent;
using System.Globalization;
using System.IO;
using System.Text.Json;
using System.Threading;
using com.stonecrow.common.logging;

namespace LocalServer.Accounts;

/// <summary>
/// All accounts, each a JSON file named by its number. A file is replaced as a whole, so it is never
/// half written. One server at a time may use a folder.
/// </summary>
internal sealed class AccountStore : IDisposable
{
    private const string Extension = ".json";

    private static readonly JsonSerializerOptions Format = new() { WriteIndented = true };

    private readonly string folder;
    private readonly FileStream folderLock;
    private readonly Lock creation = new();
    private readonly ConcurrentDictionary<(int SocialType, string UserId), PlayerAccount> accounts = [];
    private int lastId;

    public AccountStore(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        folderLock = LockFolder();
        foreach (string path in Directory.GetFiles(folder, "*" + Extension))
            Load(path);
    }

    public IEnumerable<PlayerAccount> Accounts => accounts.Values;

    public PlayerAccount? Find(int socialType, string? userId) =>
        userId != null && accounts.TryGetValue((socialType, userId), out var account) ? account : null;

    /// <summary>The account of the player, made and on disk if there was none.</summary>
    public PlayerAccount GetOrAdd(int socialType, string userId, Func<int, PlayerAccount> create)
    {
        lock (creation)
        {
            if (Find(socialType, userId) is { } known)
                return known;
            var account = create(lastId + 1);
            Save(account);
            lastId = account.Id;
            return accounts[(socialType, userId)] = account;
        }
    }

    /// <summary>Returns when the account is safely on disk.</summary>
    public void Save(PlayerAccount account)
    {
        lock (account)
        {
            string path = Path.Combine(folder, account.Id.ToString(CultureInfo.InvariantCulture) + Extension);
            string next = path + ".next";
            using (var file = File.Create(next))
            {
                JsonSerializer.Serialize(file, account, Format);
                file.Flush(flushToDisk: true);
            }
            File.Move(next, path, overwrite: true);
        }
    }

    public void Dispose() => folderLock.Dispose();

    private FileStream LockFolder()
    {
        try
        {
            return new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException e)
        {
            throw new IOException("Another server is using the accounts in " + folder, e);
        }
    }

    private void Load(string path)
    {
        if (!int.TryParse(Path.GetFileNameWithoutExtension(path), NumberStyles.None, CultureInfo.InvariantCulture, out int id))
            return;
        // A damaged file keeps its number, so nothing ever replaces what may still be mended.
        lastId = Math.Max(lastId, id);
        try
        {
            var account = JsonSerializer.Deserialize<PlayerAccount>(File.ReadAllBytes(path))!;
            if (account.Id != id || !accounts.TryAdd((account.SocialType, account.UserId), account))
                throw new JsonException("The number is wrong or the player has two accounts.");
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException or NullReferenceException)
        {
            SCDebug.Exception("AccountStore::The account " + path + " can't be read and is left out", e);
        }
    }
}
