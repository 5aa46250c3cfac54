namespace GeneratedCommon;

/// <summary>A record that carries one value from place to place.</summary>
public interface IWrapper<out T>
{
    T Value { get; }
}
