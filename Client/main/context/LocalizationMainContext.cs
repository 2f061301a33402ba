/*
 * Turns the text fields of goods, upgrades, missions, quests and achievements into small immutable
 * values and keeps each result. The public getters hand their record and an expanding lambda to
 * Get, which runs the lambda only if m_localized has no entry for that object. The cache fills on
 * demand and is emptied only by Initialize, so texts in the former language keep coming back until
 * that is called.
 */
namespace com.stonecrow.vyr.scenes.main;

public readonly record struct LocalizedGoods(string Name, string Description);

public readonly record struct LocalizedUpgrade(string Name, string? FullName, string Description);

public readonly record struct LocalizedMission(string Name, string Description);

public readonly record struct LocalizedQuest(string Name, string PersonName, string StartDialog, string FinishDialog, string Briefing);

public readonly record struct LocalizedAchievement(string Name, string Description);

/// <summary>The texts of the server's records in the player's language, each expanded once.</summary>
public sealed class LocalizationMainContext
{
    /// <summary>
    /// Keys are compared by reference: two equal records that are separate objects get an entry
    /// each, and a record changed in place keeps its old texts.
    /// </summary>
    private readonly Dictionary<object, object> m_localized = new(ReferenceEqualityComparer.Instance);

    /// <summary>Forgets all texts; to be called when the language has changed.</summary>
    public void Initialize() => m_localized.Clear();

    public LocalizedGoods GetLocalizedGoods(Goods goods) => Get(goods, static g => new LocalizedGoods(Texts.Expand(g.Name), Texts.Expand(g.Description)));

    public LocalizedUpgrade GetLocalizedUpgrade(Upgrade upgrade) =>
        Get(upgrade, static u => new LocalizedUpgrade(Texts.Expand(u.Name), null, Texts.Expand(u.Desc)));

    public string GetLocalizedUpgradeLevel(UpgradeLevel level) => Get(level, static l => Texts.Expand(l.Desc));

    public LocalizedMission GetLocalizedMission(MissionDescription mission) =>
        Get(mission, static m => new LocalizedMission(Texts.Expand(m.Name), Texts.Expand(m.Desc)));

    public LocalizedAchievement GetLocalizedAchievement(Achievement achievement) =>
        Get(achievement, static a => new LocalizedAchievement(Texts.Expand(a.Name), Texts.Expand(a.Description)));

    /// <summary>
    /// Each opening line is followed by a line break, the last one too; without lines the dialog is
    /// an empty string.
    /// </summary>
    public LocalizedQuest GetLocalizedQuest(QuestDescription quest) => Get(quest, static q => new LocalizedQuest(
        Texts.Expand(q.Name),
        Texts.Expand(q.Person.Name),
        string.Concat(q.DlgStartStr.Select(line => Texts.Expand(line) + Environment.NewLine)),
        Texts.Expand(q.DlgFinishStr),
        Texts.Expand(q.Briefing)));

    /// <summary>
    /// All getters share one dictionary, so the cast holds only while a record type is expanded to
    /// one text type.
    /// </summary>
    private TTexts Get<TRecord, TTexts>(TRecord record, Func<TRecord, TTexts> expand)
        where TRecord : class
        where TTexts : notnull => (TTexts)(m_localized.TryGetValue(record, out var texts) ? texts : m_localized[record] = expand(record));
}
