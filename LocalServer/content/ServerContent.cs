using com.stonecrow.vyr.content;
using LocalServer.Research;

namespace LocalServer.Content;

/// <summary>All that the server tells its clients about the game, made from the same files as the battles.</summary>
internal sealed class ServerContent
{
    public ServerContent(string folder)
    {
        Folder = folder;
        Battle = BattleContent.Load(folder);
        Products = ConfigTables.Read<ProductMeta>(folder, "items");
        foreach (var (id, product) in Products)
            product.id = id;
        Profile = new ProfileContent(folder, Battle);
        Campaign = new CampaignRules(folder, Profile);
        Commanders = new Commanders(folder, Profile);
        Research = new ResearchContent(folder, Battle, Profile);
        Clans = ClanSource.ReadAll(folder);
        Crates = new Crates.CrateContent(folder, Battle, Products);
        Dictionaries = new GameDictionaries(this);
        Localization = new Localization(folder, Profile.Languages);
    }

    /// <summary>For features that read files of their own.</summary>
    public string Folder { get; }

    public BattleContent Battle { get; }

    /// <summary>All that players can own, by id.</summary>
    public Dictionary<int, ProductMeta> Products { get; }

    public ProfileContent Profile { get; }

    public Crates.CrateContent Crates { get; }

    public CampaignRules Campaign { get; }

    public Commanders Commanders { get; }

    public ResearchContent Research { get; }

    /// <summary>Those that the computer runs.</summary>
    public IReadOnlyList<ClanSource> Clans { get; }

    /// <summary>Made of those above; whoever adds to those makes these anew, before anybody logs on.</summary>
    public GameDictionaries Dictionaries { get; set; }

    public Localization Localization { get; }

    /// <summary>One of the files that clients load over their connection. The name never leads to the disk.</summary>
    public ResourceFile? FindFile(string? name) => Dictionaries.Files.Concat(Localization.Files).FirstOrDefault(file => file.Info.Filename == name);
}
