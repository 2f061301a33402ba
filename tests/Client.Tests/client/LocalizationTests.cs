/*
 * Checks how localization texts are resolved, looked up, chosen by language and remembered between
 * starts. The constructor runs a small raw table through LocalizationStringsLoader and puts the
 * result into the static ClientContext.Localization, where the reference tests find the strings
 * their texts point to. Tests of plain lookups and of configuration texts use a
 * LocalizationContext of their own. Since the static context and ConfigManager are shared by the
 * whole process, Dispose empties both, and the class sits in the collection whose tests run one
 * after another.
 */
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.common.resources;
using com.stonecrow.vyr.client.utils;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.localization;
using com.stonecrow.vyr.messages;
using Engine;
using VYR_Assets.Scripts.Config;

[Collection("engine")]
public sealed class LocalizationTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so warnings raised while the table is
    /// loaded are already captured here.
    /// </summary>
    private readonly LogCapture log = new(DebugLevel.Warning);
    private readonly LocalizationContext context = new();

    public LocalizationTests() =>
        ClientContext.Localization.CurrentStrings = new LocalizationStringsLoader().AddLocalizationStrings(10, Raw(), LoadResourceSource.BuiltIn);

    public void Dispose()
    {
        // These two are static and would otherwise carry this test's texts into the next one.
        ClientContext.Localization.CurrentStrings = [];
        ConfigManager.ConfigDictionary.Clear();
        log.Dispose();
    }

    /// <summary>
    /// A number after # is an id in the table of Raw, and each pair of angle brackets fills the
    /// next placeholder. With arguments #1 and Plane, text 2 becomes "Tank destroyed by Plane",
    /// because #1 is looked up and Plane is taken literally. A bad id in an argument spoils that
    /// argument only (ARG_ERROR), whereas a bad id of the text itself gives STR_ERROR and leaves
    /// its surroundings, as in aSTR_ERRORb.
    /// </summary>
    [Theory]
    [InlineData("{#1} ready", "Tank ready")]
    [InlineData("{#3}", "Tank!")]
    [InlineData("{#2<#1><Plane>}", "Tank destroyed by Plane")]
    [InlineData("{#2<#1> <Plane>}", "Tank destroyed by Plane")]
    [InlineData("{#5<>}", "[]")]
    [InlineData("{# 1 }{#1}", "TankTank")]
    [InlineData("{#2<#9><x>}", "ARG_ERROR destroyed by x", "String id in argument refers to a nonexistent string")]
    [InlineData("{#2<#y><x>}", "ARG_ERROR destroyed by x", "Error parsing string id in argument")]
    [InlineData("{#4}", "STR_ERROR")]
    [InlineData("a{#}b", "aSTR_ERRORb", "Error parsing string id")]
    [InlineData("a{#x}b", "aSTR_ERRORb", "Error parsing string id")]
    [InlineData("a{#9<x>}b", "aSTR_ERRORb", "String id refers to a nonexistent string")]
    [InlineData("{#1", "STR_ERROR", "Symbol '}' not found")]
    [InlineData("a {#2<x", "a {0} destroyed by {1}", "Symbol '>' not found")]
    [InlineData("{#5<x>a}b", "[x]b")]
    [InlineData("{#5<x}b", "[{0}]b", "Unexpected symbol '}' was found, expected symbol '>'")]
    [InlineData("{#5<x><y<}b", "STR_ERRORb", "Unexpected symbol '<' was found, expected symbol '>'")]
    [InlineData("{#5<x>>}b", "STR_ERRORb", "Unexpected symbol '>' was found, expected symbol '}'")]
    [InlineData("{#5<x>{b", "STR_ERROR", "Unexpected symbol '{' was found, expected symbol '}'")]
    [InlineData("{#2<x>}", "", "Error formatting static substitution string")]
    [InlineData("", "")]
    public void References_are_resolved(string text, string expected, string? report = null)
    {
        // Loading the table has already logged the loops of texts 4 and 6; they must not count as
        // reports of the parsed text.
        log.Entries.Clear();
        Assert.Equal(expected, new LocalizationStringsLoader().ParseLocalizationString(text));
        Assert.Equal(report != null, log.Entries.Count == 1);
        if (report != null)
            Assert.Contains(report, log.Last.Parameters!.GetPairValue(CEParamNameS.Error));
    }

    [Fact]
    public void Texts_that_lead_back_to_themselves_end()
    {
        // The log is not cleared here, because the entries under test were written by the
        // constructor.
        var loops = log.Entries.Select(entry => entry.Parameters!.GetPairValue(CEParamNameS.Error)).ToList();
        Assert.All(loops, loop => Assert.Equal("Infinite loop during static substitution string", loop));
        Assert.Equal(["4", "6"], log.Entries.Select(entry => entry.Parameters!.GetPairValue(CEParamNameI.StringId)));
        // Text 6 passes itself as the argument of text 5, "[{0}]", so only the argument is
        // replaced and the brackets remain.
        Assert.Equal("[ARG_ERROR]", ClientContext.Localization.GetString(6));
    }

    [Fact]
    public void Missing_texts_are_reported_once()
    {
        log.Entries.Clear();
        // While the context holds no strings at all, an unknown id is answered with a placeholder
        // text but not logged.
        Assert.Equal("Unknown string (8)", context.GetString(8));
        Assert.Empty(log.Entries);
        // One known string is enough to turn reporting on; the two lookups of id 8 that follow
        // still leave a single entry between them.
        context.AddString(1, "{0}%");
        Assert.Equal("Unknown string (8)", context.GetStringFormat(8, 1));
        Assert.Equal("Unknown string (8)", context.GetString(8));
        Assert.Equal("LocalizationContext::Unknown string id", Assert.Single(log.Entries).Short);

        Assert.Equal("5%", context.GetStringFormat(1, 5));
        // Too few arguments do not throw: the caller gets the id and the raw text, or false and
        // the raw text from the Try variant.
        Assert.Equal("FmtError (1): {0}%", context.GetStringFormat(1));
        Assert.False(context.TryGetStringFormat(1, [], out var text));
        Assert.Equal("{0}%", text);
    }

    [Fact]
    public void Texts_of_the_configuration_go_first()
    {
        using var host = EngineHost.Headless();
        // Id 1 also exists in the raw table and id 7 does not. Text 3 is "{#1}!", so its expected
        // value "Truck!" shows that references are resolved after the configuration has replaced
        // Tank. The id may be a JSON string or a number.
        ConfigManager.AddConfig(ConfigManager.client_strnew, """{"1":{"id":"1","catalogue":"","zh":"Truck"},"7":{"id":7,"zh":"new"}}""");
        context.SetCurrentLocale(new VyrLocale(30), Raw(), LoadResourceSource.Cache);
        Assert.Equal((30, "Truck!", "new"), (context.CurrentLanguage, context.GetString(3), context.GetString(7)));
    }

    [Fact]
    public void The_first_language_is_the_last_one()
    {
        using var host = EngineHost.Headless();
        ClientContext.ResourceManager = new SceneObject("resources").AddComponent<ResourceManager>();
        ClientContext.Localization.SetCurrentLocale(
            new VyrLocale(30) { Resource = new ResourceInfo("locales/ru", true), FontName = "f" }, Raw(), LoadResourceSource.Web);
        ClientContext.Localization.SavePrefs();
        var keys = ClientConfiguration.Instance.PrefKeys;
        Assert.Equal((30, "locales/ru", 1, 5), (Preferences.GetInt(keys.LocaleId), Preferences.GetString(keys.LocaleFilename),
            Preferences.GetInt(keys.LocaleZipped), Preferences.GetInt(keys.LocaleVersion)));

        // SavePrefs stored version 5. With another version in place, the start keeps the language
        // id but drops the stored file name.
        Preferences.SetInt(keys.LocaleVersion, 4);
        ClientConfigurationHelper.LoadStartLocale();
        Assert.Equal((30, false), (Preferences.GetInt(keys.LocaleId), Preferences.Has(keys.LocaleFilename)));
        ClientContext.ResourceManager = null;
    }

    [Fact]
    public void The_first_screens_have_texts_without_any_server()
    {
        using var host = EngineHost.Headless();
        Assets.Missing = BuiltInAssets.Make;
        ClientConfigurationHelper.LoadStartLocale();
        Assert.Equal((10, LoadResourceSource.BuiltIn), (ClientContext.Localization.CurrentLanguage, ClientContext.Localization.LoadSource));
        Assert.Equal("Please wait…", ClientContext.Localization.GetString(860));
        // Only entries with "Parsing error" in their message are tolerated, and that includes the
        // two written by the constructor.
        Assert.DoesNotContain(log.Entries, entry => !entry.Message.Contains("Parsing error"));
    }

    /// <summary>
    /// Text 3 stands before text 1, to which it refers, so resolving cannot depend on the order of
    /// the table. Texts 4 and 6 lead back to themselves on purpose.
    /// </summary>
    private static OrderedDictionary<int, string> Raw() => new()
    {
        [3] = "{#1}!", [1] = "Tank", [2] = "{0} destroyed by {1}", [4] = "{#4}", [5] = "[{0}]", [6] = "{#5<#6>}",
    };
}
