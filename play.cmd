@echo off
rem Does on Windows what ./play does elsewhere: starts the game, and first builds what has changed since the last time.
setlocal
cd /d "%~dp0"

dotnet --version >nul 2>nul
if errorlevel 1 (
  echo Install the .NET 10 SDK first: https://dotnet.microsoft.com/download
  goto failed
)

set game=src\Gloamvale.Desktop\bin\Release\net10.0\Gloamvale.Desktop.dll
set built=artifacts\built-from.txt
set sources=artifacts\sources.txt
if not exist artifacts mkdir artifacts
powershell -NoProfile -Command "(Get-ChildItem Directory.*) + (Get-ChildItem src, content -Recurse -File) | Where-Object FullName -NotMatch '\\(bin|obj)\\' | ForEach-Object { $_.FullName, $_.Length, $_.LastWriteTimeUtc.Ticks -join ' ' }" >%sources%
fc /b %sources% %built% >nul 2>nul
if not errorlevel 1 if exist %game% if exist artifacts\gloamvale.bundle goto start

echo Building the game. The first time, drawing its pictures and playing its tunes takes a minute or two.
dotnet run --project src\Gloamvale.Content -c Release
if errorlevel 1 goto failed
dotnet build src\Gloamvale.Desktop -c Release -v quiet -nologo -clp:NoSummary -p:SkipContent=true
if errorlevel 1 goto failed
move /y %sources% %built% >nul

:start
dotnet %game% %*
if %errorlevel% equ 0 exit /b

:failed
pause
exit /b 1
