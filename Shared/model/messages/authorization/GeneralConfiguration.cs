/*
 * Server reply to the client info message, giving the client its resource locations, locales and
 * ping hosts. It derives from OutgoingMessage directly, so it sets RequestType itself to replace
 * the default of -1.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class GeneralConfiguration : OutgoingMessage
{
    public override int Type => MessageTypes.GENERAL_CONFIGURATION;
    public override int RequestType => MessageTypes.CLIENT_INFO;

    /// <summary>
    /// Labelled isRemoteServer, not by its property name.
    /// </summary>
    [Text(Label = "isRemoteServer")] public bool RemoteServer { get; set; }
    public string RepositoryResources { get; set; }
    public List<string> ResourceRepositories { get; set; }
    [Text(TextKind.Hidden)] public List<LocaleLanguage> LocaleLanguages { get; set; }
    public List<VyrLocale> Locales { get; set; }
    public ResourceInfo BattleResource { get; set; }
    public ResourceInfo SharedBattleResource { get; set; }
    public ResourceInfo ConfederationResource { get; set; }
    public ResourceInfo ResistanceResource { get; set; }
    public bool ItConfederation { get; set; }
    public List<string> PingHosts { get; set; }
    public List<string> AssetBundlesRepositories { get; set; }
    /// <summary>
    /// A plain int, unlike SwitchFractionAnswer, which carries a Fraction object.
    /// </summary>
    [Text(TextKind.Hidden)] public int Fraction { get; set; }
}
