namespace Pelvane.Gloamvale;

/// <summary>A thing for each language.</summary>
public record LocalizationObject<T>(T Ja, T En, T Zht)
{
    /// <summary>Who hasn't chosen a language gets the Japanese one.</summary>
    public Dictionary<LanguageCode, T> GetKeyValues() => new()
    {
        [LanguageCode.Ja] = Ja,
        [LanguageCode.En] = En,
        [LanguageCode.Zht] = Zht,
        [LanguageCode.Undefined] = Ja,
    };
}
