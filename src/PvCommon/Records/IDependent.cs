namespace GeneratedCommon;

/// <summary>A record that looks things up in a repository, which its owner hands over after reading it.</summary>
/// <remarks>Contravariant, so that a record accepts every repository derived from the one it asks for.</remarks>
public interface IDependent<in T>
{
    void SetRepository(T repository);
}
