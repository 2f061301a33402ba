namespace com.stonecrow.vyr.localization;

/// <summary>Shows texts that have to follow the language.</summary>
public interface ILocalizable
{
    void OnLocalizationChange();
}
