namespace Pelvane.Gloamvale;

/// <summary>A thing for each language.</summary>
public sealed record LocalizationObject<T>(T Ja, T En, T Zht)
{
    /// <summary>Who hasn't chosen a language gets the Japanese one.</summary>
    public T this[LanguageCode languageCode] => languageCode switch
    {
        LanguageCode.Ja or LanguageCode.Undefined => Ja,
        LanguageCode.En => En,
        LanguageCode.Zht => Zht,
        _ => throw new KeyNotFoundException($"There is nothing for the language {languageCode}."),
    };
}
