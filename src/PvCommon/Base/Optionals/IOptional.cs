/*
 * Reads an optional value covariantly, so one of a derived reference type serves as one of its
 * base.
 */
namespace PvCommon;

public interface IOptional<out T>
{
    bool HasValue { get; }

    T? GetValueOrDefault();
}
