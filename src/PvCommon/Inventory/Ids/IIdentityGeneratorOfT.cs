/*
 * Adds a typed Generate that hides the untyped one, so an implementer supplies both.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc/>
public interface IIdentityGenerator<out T> : IIdentityGenerator
{
    new T Generate();
}
