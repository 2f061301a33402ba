namespace com.stonecrow.vyr.scenes.main;

public readonly record struct LocalizedGoods(string Name, string Description);

public readonly record struct LocalizedUpgrade(string Name, string? FullName, string Description);

public readonly record struct LocalizedMission(string Name, string Description);

public readonly record struct LocalizedQuest(string Name, string PersonName, string StartDialog, string FinishDialog, string Briefing);

public readonly record struct LocalizedAchievement(string Name, string Description);

/// <summary>The texts of the server's records in the player's language, each expanded once.</summary>
public sealed class LocalizationMainContext
{
    private readonly Dictionary<object, object> m_localized = new(ReferenceEqualityComparer.Instance);

    /// <summary>A text of the server with its references to other texts filled in.</summary>
    public static string Expand(string? text) => new LocalizationStringsLoader().ParseLocalizationString(text);

    /// <summary>Forgets all texts; to be called when the language has changed.</summary>
    public void Initialize() => m_localized.Clear();

    public LocalizedGoods GetLocalizedGoods(Goods goods) => Get(goods, static g => new LocalizedGoods(Expand(g.Name), Expand(g.Description)));

    public LocalizedUpgrade GetLocalizedUpgrade(Upgrade upgrade) => Get(upgrade, static u => new LocalizedUpgrade(Expand(u.Name), null, Expand(u.Desc)));

    public string GetLocalizedUpgradeLevel(UpgradeLevel level) => Get(level, static l => Expand(l.Desc));

    public LocalizedMission GetLocalizedMission(MissionDescription mission) => Get(mission, static m => new LocalizedMission(Expand(m.Name), Expand(m.Desc)));

    public LocalizedAchievement GetLocalizedAchievement(Achievement achievement) =>
        Get(achievement, static a => new LocalizedAchievement(Expand(a.Name), Expand(a.Description)));

    public LocalizedQuest GetLocalizedQuest(QuestDescription quest) => Get(quest, static q => new LocalizedQuest(
        Expand(q.Name),
        Expand(q.Person.Name),
        string.Concat(q.DlgStartStr.Select(line => Expand(line) + Environment.NewLine)),
        Expand(q.DlgFinishStr),
        Expand(q.Briefing)));

    private TTexts Get<TRecord, TTexts>(TRecord record, Func<TRecord, TTexts> expand)
        where TRecord : class
        where TTexts : notnull => (TTexts)(m_localized.TryGetValue(record, out var texts) ? texts : m_localized[record] = expand(record));
}
