/*
 * Gives the pages of the main screen one shared reference to each sprite atlas they draw from. The
 * attribute is aimed at the backing field of each property, and no code here assigns a value, so
 * the references are expected from the screen's template. The null! only quiets the compiler: a
 * property read too early still yields null.
 */
namespace com.stonecrow.vyr.scenes.main;

// Where pages take the pictures of things from.
public sealed partial class MainScreen
{
    [field: FromTemplate] public SpriteAtlas AtlasConf { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasRes { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasEvol { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasActive { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasActiveUpgrades { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasBoost0 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasBoost1 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasAvatars0 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasAvatars1 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasClanEmblems0 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasClanEmblems1 { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasMoney { get; private set; } = null!;
    [field: FromTemplate] public SpriteAtlas AtlasIcons { get; private set; } = null!;
}
