using com.stonecrow.extensions;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common;

/// <summary>Texts for logs about records and answers.</summary>
public static class DebugMessageHelper
{
    public static string toStringNullable(object obj) => obj.ToStringNullable();

    public static string toStringEntity(IEntity entity) => entity == null ? "null" : entity.GetType().Name + "{id=" + entity.Id + "}";

    public static string toStringEntityId(IEntity entity) => entity == null ? "null" : entity.Id.ToString();

    public static string toStringProfile(PublicProfile profile) =>
        profile == null ? "null" : profile.GetType().Name + "{name='" + profile.Name + "', id=" + profile.Id + "}";

    /// <summary>The constant of the class that has the value, with the value behind, or the value alone.</summary>
    public static string GetConstantName(Type type, string prefix, object value) => TextForm.Constant(type, prefix, value);

    public static string ConfirmationStatusToString(ConfirmationMessage message) => GetConstantName(message.GetType(), "STATUS_", message.Status);
}
