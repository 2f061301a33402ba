namespace com.stonecrow.common.analytics;

/// <summary>The number of the text that the loading window shows during the marked stage.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LoadingStateLocalizationAttribute(int stringId) : Attribute
{
    public int StringId { get; } = stringId;
}
