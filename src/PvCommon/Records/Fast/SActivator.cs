namespace GeneratedCommon.Perf.Serialization;

/// <summary>An empty struct that makes the empty value of a kind.</summary>
public interface SActivator<out T>
{
    T CreateInstance(int discriminator);
}
